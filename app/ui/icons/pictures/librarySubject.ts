import { library } from './families/library';

export const librarySubject = library(
  24,
  24,
  `<rect x="1" y="2" width="5.6" height="20" rx="1.5"/><rect x="8" y="4.5" width="5.6" height="17.5" rx="1.5"/>
  <path d="M15.6 6.3l2.6-.7a1.5 1.5 0 0 1 1.8 1l3.4 12.8a1.5 1.5 0 0 1-1 1.8l-2.6.7a1.5 1.5 0 0 1-1.8-1L14.6 8.1a1.5 1.5 0 0 1 1-1.8z"/>
  <path d="M3.2 6.5h1.2M10.2 9h1.2M3.2 17.5h1.2M10.2 17.5h1.2" stroke="#fff" stroke-width="1.6" stroke-linecap="round"/>`,
);
