import { svg } from '../svg';

const tick = '<path d="M7.3 12.4l3.2 3.2 6.2-6.6" stroke="#fff" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"/>';

export const tickedDisc = svg(24, 24, `<circle cx="12" cy="12" r="10" fill="currentColor"/>${tick}`);

export const tickedBox = svg(24, 24, `<rect x="2" y="2" width="20" height="20" rx="3" fill="currentColor"/>${tick}`);

export const chosenRadio = svg(
  24,
  24,
  '<circle cx="12" cy="12" r="9" stroke="currentColor" stroke-width="2"/><circle cx="12" cy="12" r="5" fill="currentColor"/>',
);
