import { gradient, svg } from '../svg';

export const cloudDiskImage = svg(
  39,
  35,
  `${gradient('ground', '#73DBFF', '#51C5FE')}
  <rect x="1" y="1" width="37" height="33" rx="6" fill="url(#ground)"/>
  <circle cx="12" cy="11.5" r="3.4" fill="#fff"/>
  <path d="M6 27.3l8.3-8.6a2.2 2.2 0 0 1 3.2 0l3.7 3.9 5-5.7a2.2 2.2 0 0 1 3.3 0L33 21v5.5a2.5 2.5 0 0 1-2.5 2.5h-22c-2 0-3-1.1-2.5-1.7z" fill="#fff"/>`,
);
