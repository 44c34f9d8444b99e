import { tab } from './families/tab';

export const { normal, focused } = tab(
  44,
  49,
  'M8.5 14h27a6 6 0 0 1 6 6v19a6 6 0 0 1-6 6h-27a6 6 0 0 1-6-6V20a6 6 0 0 1 6-6z',
  '<path d="M14.5 14V9.5a4 4 0 0 1 4-4h7a4 4 0 0 1 4 4V14"/><path d="M3.8 26C9 29.5 15 31.5 22 31.5S35 29.5 40.2 26"/><path d="M22 28.5v6"/>',
);
