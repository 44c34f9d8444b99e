import { svg } from '../svg';

const round = (marks: string) =>
  svg(24, 24, `<g stroke="currentColor" stroke-width="1.75" stroke-linecap="round"><circle cx="12" cy="12" r="9"/>${marks}</g>`);

export const voice = round(
  '<path d="M8.7 10.6a2.2 2.2 0 0 1 0 2.8"/><path d="M11.2 8.6a5.2 5.2 0 0 1 0 6.8"/><path d="M13.8 6.7a8.2 8.2 0 0 1 0 10.6"/>',
);

export const keyboard = round(
  '<path d="M8.2 9.4v0M12 9.4v0M15.8 9.4v0M8.2 12.4v0M12 12.4v0M15.8 12.4v0" stroke-width="2"/><path d="M9.5 15.6h5"/>',
);

export const send = svg(
  24,
  24,
  `<circle cx="12" cy="12" r="10" fill="currentColor"/>
  <path d="M12 16.8V7.6M8.1 11.4L12 7.5l3.9 3.9" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
);
