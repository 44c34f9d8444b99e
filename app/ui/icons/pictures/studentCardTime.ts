import { studentCard } from './families/studentCard';

export const studentCardTime = studentCard(
  19,
  19,
  '<circle cx="9.5" cy="9.5" r="8.8"/><path d="M9.5 5v4.9l3.3 2" fill="none" stroke="#fff" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>',
);
