import { gradient, svg } from '../svg';

export const cloudDiskVideo = svg(
  39,
  33,
  `${gradient('ground', '#fb6a90', '#f73a6a')}
  <rect x="1" y="1" width="37" height="31" rx="6" fill="url(#ground)"/>
  <path d="M16.5 11.3l8.7 5.2-8.7 5.2z" fill="#fff" stroke="#fff" stroke-width="3" stroke-linejoin="round"/>`,
);
