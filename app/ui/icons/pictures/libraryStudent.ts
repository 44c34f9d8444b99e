import { library } from './families/library';

export const libraryStudent = library(
  24,
  26,
  `<path d="M12 1l11 4.6-11 4.6L1 5.6z"/><path d="M6.5 9.3V12a5.5 5.5 0 0 0 11 0V9.3L12 11.6z"/>
  <path d="M12 18.5c5.5 0 9.5 2.3 9.5 5.5 0 .6-.4 1-1 1h-17c-.6 0-1-.4-1-1 0-3.2 4-5.5 9.5-5.5z"/>`,
);
