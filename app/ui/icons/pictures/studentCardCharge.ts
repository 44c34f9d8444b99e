import { studentCard } from './families/studentCard';

export const studentCardCharge = studentCard(
  18,
  19,
  `<circle cx="7.8" cy="5" r="4.2"/><path d="M7.8 10.5c4.3 0 7 2.6 7 6.5 0 .8-.5 1.3-1.3 1.3H2.1C1.3 18.3.8 17.8.8 17c0-3.9 2.7-6.5 7-6.5z"/>
  <circle cx="13.4" cy="13.7" r="4.4" stroke="#fff" stroke-width="1.4"/>
  <path d="M11.7 13.8l1.3 1.2 2.2-2.4" fill="none" stroke="#fff" stroke-width="1.3" stroke-linecap="round" stroke-linejoin="round"/>`,
);
