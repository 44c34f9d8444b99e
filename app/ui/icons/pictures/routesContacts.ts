import { tab } from './families/tab';

export const { normal, focused } = tab(
  46,
  47,
  'M13 3.5h23a6 6 0 0 1 6 6v28a6 6 0 0 1-6 6H13a6 6 0 0 1-6-6v-28a6 6 0 0 1 6-6z',
  '<path d="M3.5 14h7M3.5 23.5h7M3.5 33h7"/><circle cx="26" cy="18" r="4.8"/><path d="M17.5 33c.6-4.7 4-7.2 8.5-7.2s7.9 2.5 8.5 7.2"/>',
);
