import { svg } from '../svg';

export const studentBoy = svg(
  33,
  32,
  '<g stroke="#16AAFF" stroke-width="4.4" stroke-linecap="round" stroke-linejoin="round"><circle cx="12" cy="20.2" r="9.2"/><path d="M18.8 13.4L30 2.8M19.2 2.8H30.2v11"/></g>',
);
