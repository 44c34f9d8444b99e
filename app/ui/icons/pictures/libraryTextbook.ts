import { library } from './families/library';

export const libraryTextbook = library(
  24,
  22,
  `<path d="M11 4.3C8.7 2.5 5.8 1.5 2.5 1.5A1.5 1.5 0 0 0 1 3v13.5A1.5 1.5 0 0 0 2.5 18c3.3 0 6.2.9 8.5 2.7z"/>
  <path d="M13 4.3c2.3-1.8 5.2-2.8 8.5-2.8A1.5 1.5 0 0 1 23 3v13.5a1.5 1.5 0 0 1-1.5 1.5c-3.3 0-6.2.9-8.5 2.7z"/>`,
);
