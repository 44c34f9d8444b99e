import { gradient, svg } from '../svg';

const star = 'M18 3.4l4.1 8.1 8.9 1.4-6.4 6.3 1.4 9L18 24.1l-8 4.1 1.4-9L5 12.9l8.9-1.4z';
const shadow = [3, 5, 7].map((width) => `<path d="${star}" stroke-width="${width}"/>`).join('');

export const cloudDiskStart = svg(
  36,
  34,
  `${gradient('star', '#7ED0FF', '#17AAFF')}
  <g transform="translate(0 1.5)" fill="#17AAFF" stroke="#17AAFF" stroke-linejoin="round" opacity=".1">${shadow}</g>
  <path d="${star}" fill="url(#star)" stroke="url(#star)" stroke-width="3" stroke-linejoin="round"/>`,
);
