import { gradient, svg } from '../svg';

const star = 'M18 3.6l3.9 7.7 8.5 1.3-6.1 6 1.3 8.5-7.6-3.9-7.6 3.9 1.3-8.5-6.1-6 8.5-1.3z';

export const cloudDiskStart = svg(
  36,
  34,
  `${gradient('star', '#7ED0FF', '#17AAFF')}
  <path transform="translate(0 2.6)" d="${star}" fill="#17AAFF" stroke="#17AAFF" stroke-width="3.5" stroke-linejoin="round" opacity=".2"/>
  <path d="${star}" fill="url(#star)" stroke="url(#star)" stroke-width="3" stroke-linejoin="round"/>`,
);
