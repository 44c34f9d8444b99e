import { library } from './families/library';

export const librarySubject = library(
  24,
  24,
  `<rect x="1.5" y="2" width="5.8" height="20" rx="1.6"/><rect x="8.6" y="5" width="5.8" height="17" rx="1.6"/>
  <rect x="15.5" y="3.5" width="5.6" height="18.8" rx="1.6" transform="rotate(-12 18 22)"/>
  <path d="M3.7 6.5h1.5M10.8 9.5h1.5M3.7 17.5h1.5M10.8 17.5h1.5" stroke="#fff" stroke-width="1.6" stroke-linecap="round"/>`,
);
