import { profit } from './families/profit';

export const profitExperience = profit(
  `<path d="M40 20l17.3 10v20L40 60 22.7 50V30z" fill="url(#gold)" stroke="url(#gold)" stroke-width="5" stroke-linejoin="round"/>
  <path d="M31 39.5l9-8.5 9 8.5M31 49.5l9-8.5 9 8.5" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`,
);
