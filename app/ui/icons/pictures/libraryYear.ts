import { library } from './families/library';

export const libraryYear = library(
  24,
  24,
  `<path d="M5 3h14a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4H5a4 4 0 0 1-4-4V7a4 4 0 0 1 4-4z"/>
  <path d="M7.5 1.5v4M16.5 1.5v4" stroke="url(#orange)" stroke-width="2.6" stroke-linecap="round"/>
  <path d="M5.5 9.8h13" stroke="#fff" stroke-width="1.9" stroke-linecap="round"/>
  <path d="M7.5 14.3v.01M12 14.3v.01M16.5 14.3v.01M7.5 18.3v.01M12 18.3v.01" stroke="#fff" stroke-width="2.6" stroke-linecap="round"/>`,
);
