import { profit } from './families/profit';

export const profitMoney = profit(
  `<circle cx="40" cy="40" r="22" fill="url(#gold)"/><circle cx="40" cy="40" r="17.5" stroke="#fff" stroke-width="1.8" opacity=".65"/>
  <path d="M33 30.5l7 9 7-9M40 39.5V51M33.5 40.5h13M33.5 45.5h13" stroke="#fff" stroke-width="3.2" stroke-linecap="round" stroke-linejoin="round"/>`,
);
