import { gradient, svg } from '../svg';

/** The marks of a teaching-library entry's fields: solid orange shapes that `fill` with `url(#orange)`. */
const library = (width: number, height: number, shapes: string) =>
  svg(width, height, `${gradient('orange', '#FEA521', '#FF7100')}<g fill="url(#orange)">${shapes}</g>`);

export const name = library(
  22,
  24,
  `<path d="M5 1h8.5L21 8.5V19a4 4 0 0 1-4 4H5a4 4 0 0 1-4-4V5a4 4 0 0 1 4-4z"/>
  <path d="M6.5 9.5h4M6.5 13.5h9M6.5 17.5h9" stroke="#fff" stroke-width="1.9" stroke-linecap="round"/>`,
);

export const student = library(
  24,
  26,
  `<path d="M12 1l11 4.6-11 4.6L1 5.6z"/><path d="M6.5 9.3V12a5.5 5.5 0 0 0 11 0V9.3L12 11.6z"/>
  <path d="M12 18.5c5.5 0 9.5 2.3 9.5 5.5 0 .6-.4 1-1 1h-17c-.6 0-1-.4-1-1 0-3.2 4-5.5 9.5-5.5z"/>`,
);

export const subject = library(
  24,
  24,
  `<rect x="1" y="2" width="5.6" height="20" rx="1.5"/><rect x="8" y="4.5" width="5.6" height="17.5" rx="1.5"/>
  <path d="M15.6 6.3l2.6-.7a1.5 1.5 0 0 1 1.8 1l3.4 12.8a1.5 1.5 0 0 1-1 1.8l-2.6.7a1.5 1.5 0 0 1-1.8-1L14.6 8.1a1.5 1.5 0 0 1 1-1.8z"/>
  <path d="M3.2 6.5h1.2M10.2 9h1.2M3.2 17.5h1.2M10.2 17.5h1.2" stroke="#fff" stroke-width="1.6" stroke-linecap="round"/>`,
);

export const textbook = library(
  24,
  22,
  `<path d="M11 4.3C8.7 2.5 5.8 1.5 2.5 1.5A1.5 1.5 0 0 0 1 3v13.5A1.5 1.5 0 0 0 2.5 18c3.3 0 6.2.9 8.5 2.7z"/>
  <path d="M13 4.3c2.3-1.8 5.2-2.8 8.5-2.8A1.5 1.5 0 0 1 23 3v13.5a1.5 1.5 0 0 1-1.5 1.5c-3.3 0-6.2.9-8.5 2.7z"/>`,
);

export const year = library(
  24,
  24,
  `<path d="M5 3h14a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4H5a4 4 0 0 1-4-4V7a4 4 0 0 1 4-4z"/>
  <path d="M7.5 1.5v4M16.5 1.5v4" stroke="url(#orange)" stroke-width="2.6" stroke-linecap="round"/>
  <path d="M5.5 9.8h13" stroke="#fff" stroke-width="1.9" stroke-linecap="round"/>
  <path d="M7.5 14.3v.01M12 14.3v.01M16.5 14.3v.01M7.5 18.3v.01M12 18.3v.01" stroke="#fff" stroke-width="2.6" stroke-linecap="round"/>`,
);
