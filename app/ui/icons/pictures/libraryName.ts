import { library } from './families/library';

export const libraryName = library(
  22,
  24,
  `<path d="M5 1h8.5L21 8.5V19a4 4 0 0 1-4 4H5a4 4 0 0 1-4-4V5a4 4 0 0 1 4-4z"/>
  <path d="M6.5 9.5h4M6.5 13.5h9M6.5 17.5h9" stroke="#fff" stroke-width="1.9" stroke-linecap="round"/>`,
);
