import { tab } from './families/tab';

export const { normal, focused } = tab(
  42,
  50,
  'M21 29c9.6 0 17.5 5.5 17.5 14 0 2-1.6 3.5-3.5 3.5H7c-1.9 0-3.5-1.5-3.5-3.5 0-8.5 7.9-14 17.5-14z',
  '<circle cx="21" cy="13.5" r="10" fill="url(#body)"/>',
);
