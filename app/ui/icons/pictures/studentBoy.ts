import { svg } from '../svg';

export const studentBoy = svg(
  33,
  32,
  '<g stroke="#16AAFF" stroke-width="4.6" stroke-linecap="round" stroke-linejoin="round"><circle cx="13" cy="19" r="9.7"/><path d="M20.3 11.7L29 3.2M20.5 3h8.7v8.7"/></g>',
);
