import { studentCard } from './families/studentCard';

export const studentCardGrade = studentCard(
  18,
  19,
  `<path d="M9 2.5l8.5 4L9 10.5l-8.5-4z"/><path d="M3.8 9.6v3.9c0 1.7 2.3 3.2 5.2 3.2s5.2-1.5 5.2-3.2V9.6L9 12z"/>
  <rect x="15.8" y="7" width="1.4" height="6.8" rx=".7"/>`,
);
