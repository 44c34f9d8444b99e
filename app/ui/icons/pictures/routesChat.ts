import { tab } from './families/tab';

export const { normal, focused } = tab(
  47,
  47,
  'M23.5 4C12 4 3 11.7 3 21.6c0 5.5 2.8 10.3 7.2 13.5l-.9 5.9c-.2 1.4 1.2 2.4 2.4 1.8l6.3-3.1c1.8.4 3.6.6 5.5.6 11.5 0 20.5-8.4 20.5-18.7S35 4 23.5 4z',
  '<path d="M14.5 21.8v.01M23.5 21.8v.01M32.5 21.8v.01" stroke-width="5"/>',
);
