import { studentCard } from './families/studentCard';

export const studentCardGrade = studentCard(
  18,
  19,
  `<path d="M9 2.5l8.5 4L9 10.5l-8.5-4z"/><path d="M3.8 9.5v3.8c0 1.7 2.3 3.2 5.2 3.2s5.2-1.5 5.2-3.2V9.5L9 12z"/>
  <path d="M16.4 7.5v5.3" stroke="url(#orange)" stroke-width="1.5" stroke-linecap="round"/>`,
);
