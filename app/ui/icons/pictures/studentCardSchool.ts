import { studentCard } from './families/studentCard';

export const studentCardSchool = studentCard(
  18,
  20,
  `<path d="M8.4.8h4.9v3H9.6v2.3l5.4 3.7h1.5c.6 0 1 .4 1 1V18c0 .6-.4 1-1 1H1.5c-.6 0-1-.4-1-1v-7.2c0-.6.4-1 1-1H3l5.4-3.7z"/>
  <circle cx="9" cy="10.3" r="1.5" fill="#fff"/><path d="M7.3 19v-3.7a1.7 1.7 0 0 1 3.4 0V19z" fill="#fff"/>`,
);
