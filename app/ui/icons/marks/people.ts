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
  <path fill="#fff" d="M8.4 6.3c.6-.3 1.2-.1 1.5.5l1 2.3c.2.4.1.9-.3 1.2l-.9.8c.7 1.4 1.7 2.4 3.1 3.1l.8-.9c.3-.4.8-.5 1.2-.3l2.3 1c.6.3.8.9.5 1.5-.6 1.3-1.6 2-3.1 1.9-4.3-.3-7.9-3.9-8.2-8.2-.1-1.4.7-2.3 2.1-2.9z"/>`,
);
