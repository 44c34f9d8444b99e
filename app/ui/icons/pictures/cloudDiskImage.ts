import { gradient, svg } from '../svg';

export const cloudDiskImage = svg(
  39,
  35,
  `${gradient('ground', '#73DBFF', '#51C5FE')}
  <rect x="1" y="1" width="37" height="33" rx="6" fill="url(#ground)"/>
  <circle cx="12" cy="11.5" r="3.4" fill="#fff"/>
  <path d="M9 28.5c-2.3 0-3.4-2.4-1.9-4.1l6.3-7.1a2.5 2.5 0 0 1 3.7 0l4.2 4.7 3.6-4.6a2.5 2.5 0 0 1 3.9 0l4.6 5.9c1.6 2 .4 5.2-2.2 5.2z" fill="#fff"/>`,
);
