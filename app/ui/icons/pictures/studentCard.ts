import { gradient, svg } from '../svg';

/** The row marks of a student's card: solid orange shapes that `fill` with `url(#orange)`. */
export const studentCard = (width: number, height: number, shapes: string) =>
  svg(width, height, `${gradient('orange', '#FFA122', '#FD7010')}<g fill="url(#orange)">${shapes}</g>`);

export const charge = studentCard(
  18,
  19,
  `<circle cx="7.8" cy="5" r="4.2"/><path d="M7.8 10.5c4.3 0 7 2.6 7 6.5 0 .8-.5 1.3-1.3 1.3H2.1C1.3 18.3.8 17.8.8 17c0-3.9 2.7-6.5 7-6.5z"/>
  <circle cx="13.4" cy="13.7" r="4.4" stroke="#fff" stroke-width="1.4"/>
  <path d="M11.7 13.8l1.3 1.2 2.2-2.4" fill="none" stroke="#fff" stroke-width="1.3" stroke-linecap="round" stroke-linejoin="round"/>`,
);

export const grade = studentCard(
  18,
  19,
  `<path d="M9 2.5l8.5 4L9 10.5l-8.5-4z"/><path d="M3.8 9.6v3.9c0 1.7 2.3 3.2 5.2 3.2s5.2-1.5 5.2-3.2V9.6L9 12z"/>
  <rect x="15.8" y="7" width="1.4" height="6.8" rx=".7"/>`,
);

export const school = studentCard(
  18,
  20,
  `<path d="M8.4.8h4.9v3H9.6v2.3l5.4 3.7h1.5c.6 0 1 .4 1 1V18c0 .6-.4 1-1 1H1.5c-.6 0-1-.4-1-1v-7.2c0-.6.4-1 1-1H3l5.4-3.7z"/>
  <circle cx="9" cy="10.3" r="1.5" fill="#fff"/><path d="M7.3 19v-3.7a1.7 1.7 0 0 1 3.4 0V19z" fill="#fff"/>`,
);

export const teachers = studentCard(
  16,
  19,
  `<circle cx="8" cy="5" r="4.2"/><path d="M8 10.5c4.5 0 7.3 2.6 7.3 6.5 0 .8-.5 1.3-1.3 1.3H2c-.8 0-1.3-.5-1.3-1.3 0-3.9 2.8-6.5 7.3-6.5z"/>
  <path d="M6.9 11.5h2.2l-.5 1.6.9 3.1L8 17.6l-1.5-1.4.9-3.1z" fill="#fff"/>`,
);

export const time = studentCard(
  19,
  19,
  '<circle cx="9.5" cy="9.5" r="8.8"/><path d="M9.5 5v4.9l3.3 2" fill="none" stroke="#fff" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>',
);
