import { svg } from '../svg';

export const avatar = svg(
  24,
  24,
  `<circle cx="12" cy="12" r="11" fill="currentColor"/>
  <circle cx="12" cy="9.4" r="3.6" fill="#fff"/>
  <path d="M5.4 19.2c.5-3.5 3.2-5.4 6.6-5.4s6.1 1.9 6.6 5.4A9.9 9.9 0 0 1 12 21.8a9.9 9.9 0 0 1-6.6-2.6z" fill="#fff"/>`,
);

export const call = svg(
  24,
  24,
  `<circle cx="12" cy="12" r="11" fill="currentColor"/>
  <path transform="translate(5.4 5.4) scale(.55)" fill="#fff" d="M9 3a1 1 0 0 1 .877 .519l.051 .11l2 5a1 1 0 0 1 -.313 1.16l-.1 .068l-1.674 1.004l.063 .103a10 10 0 0 0 3.132 3.132l.102 .062l1.005 -1.672a1 1 0 0 1 1.113 -.453l.115 .039l5 2a1 1 0 0 1 .622 .807l.007 .121v4c0 1.657 -1.343 3 -3.06 2.998c-8.579 -.521 -15.418 -7.36 -15.94 -15.998a3 3 0 0 1 2.824 -2.995l.176 -.005z"/>`,
);
