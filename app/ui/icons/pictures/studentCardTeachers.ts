import { studentCard } from './families/studentCard';

export const studentCardTeachers = studentCard(
  16,
  19,
  `<circle cx="8" cy="5" r="4.2"/><path d="M8 10.5c4.5 0 7.3 2.6 7.3 6.5 0 .8-.5 1.3-1.3 1.3H2c-.8 0-1.3-.5-1.3-1.3 0-3.9 2.8-6.5 7.3-6.5z"/>
  <path d="M6.9 11.5h2.2l-.5 1.6.9 3.1L8 17.6l-1.5-1.4.9-3.1z" fill="#fff"/>`,
);
