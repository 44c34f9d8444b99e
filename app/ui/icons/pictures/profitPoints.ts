import { profit } from './families/profit';

export const profitPoints = profit(
  `<path d="M40 20.5l6.2 12.2 13.6 2-9.8 9.6 2.3 13.5L40 51.5l-12.3 6.3L30 44.3l-9.8-9.6 13.6-2z" fill="url(#gold)" stroke="url(#gold)" stroke-width="5" stroke-linejoin="round"/>
  <path d="M30.5 37.5l6-1 2.7-5.5" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>`,
);
