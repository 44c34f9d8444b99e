import { gradient, svg } from '../svg';

const GREY = ['#EEEEEE', '#D8D8D8'];
const BLUE = ['#95D8FE', '#33B4FF'];

/** A tab's picture as it is and as the selected one: the same outline around a grey and a blue body. */
function tab(width: number, height: number, body: string, lines: string, grey = GREY, blue = BLUE) {
  const draw = ([from, to]: string[]) =>
    svg(
      width,
      height,
      `${gradient('body', from, to)}
      <g stroke="#333" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"><path fill="url(#body)" d="${body}"/>${lines}</g>`,
    );
  return { normal: draw(grey), focused: draw(blue) };
}

export const chat = tab(
  47,
  47,
  'M23.5 4C12 4 3 11.7 3 21.6c0 5.5 2.8 10.3 7.2 13.5l-.9 5.9c-.2 1.4 1.2 2.4 2.4 1.8l6.3-3.1c1.8.4 3.6.6 5.5.6 11.5 0 20.5-8.4 20.5-18.7S35 4 23.5 4z',
  '<path d="M14.5 21.8v.01M23.5 21.8v.01M32.5 21.8v.01" stroke-width="5"/>',
);

export const contacts = tab(
  46,
  47,
  'M13 3.5h23a6 6 0 0 1 6 6v28a6 6 0 0 1-6 6H13a6 6 0 0 1-6-6v-28a6 6 0 0 1 6-6z',
  '<path d="M3.5 14h7M3.5 23.5h7M3.5 33h7"/><circle cx="26" cy="18" r="4.8"/><path d="M17.5 33c.6-4.7 4-7.2 8.5-7.2s7.9 2.5 8.5 7.2"/>',
);

export const work = tab(
  44,
  49,
  'M8.5 14h27a6 6 0 0 1 6 6v19a6 6 0 0 1-6 6h-27a6 6 0 0 1-6-6V20a6 6 0 0 1 6-6z',
  '<path d="M14.5 14V9.5a4 4 0 0 1 4-4h7a4 4 0 0 1 4 4V14"/><path d="M3.8 26C9 29.5 15 31.5 22 31.5S35 29.5 40.2 26"/><path d="M22 28.5v6"/>',
);

export const cloudDisk = tab(
  59,
  42,
  'M15.5 38.5C8.3 38.5 3 33.3 3 26.9c0-6.1 4.5-11 10.5-11.7C15.4 8.4 21.6 3.5 29 3.5c8.8 0 15.9 6.2 17.2 14.4C52 18.5 56 23 56 28.2c0 5.8-4.7 10.3-10.7 10.3z',
  '<path d="M29.5 31V19.5M24 24.5l5.5-5.5 5.5 5.5"/>',
  ['#E4E4E4', '#DBDBDB'],
  ['#41B9FE', '#8AD3FD'],
);

export const mine = tab(
  42,
  50,
  'M21 29c9.6 0 17.5 5.5 17.5 14 0 2-1.6 3.5-3.5 3.5H7c-1.9 0-3.5-1.5-3.5-3.5 0-8.5 7.9-14 17.5-14z',
  '<circle cx="21" cy="13.5" r="10" fill="url(#body)"/>',
);
