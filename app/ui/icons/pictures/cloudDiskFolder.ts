import { gradient, svg } from '../svg';

export const cloudDiskFolder = svg(
  39,
  32,
  `${gradient('front', '#ffd978', '#ffcd58')}
  <path d="M1 5.5A4.5 4.5 0 0 1 5.5 1h8.7a4.5 4.5 0 0 1 3.2 1.3L20.2 5h13.3A4.5 4.5 0 0 1 38 9.5V24H1z" fill="#ffb300"/>
  <path d="M1 14a3.5 3.5 0 0 1 3.5-3.5h30A3.5 3.5 0 0 1 38 14v12.5a4.5 4.5 0 0 1-4.5 4.5h-28A4.5 4.5 0 0 1 1 26.5z" fill="url(#front)"/>`,
);
