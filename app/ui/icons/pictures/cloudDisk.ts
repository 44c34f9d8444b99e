import { gradient, svg } from '../svg';

/** A sheet with a folded corner in the colour of its kind, and the kind's sign on it in white. */
const file = (from: string, to: string, sign: string, width = 39, height = 40) =>
  svg(
    width,
    height,
    `${gradient('sheet', from, to)}
    <path d="M8.5 1H24l11.5 11.5V34a5 5 0 0 1-5 5h-22a5 5 0 0 1-5-5V6a5 5 0 0 1 5-5z" fill="url(#sheet)"/>
    <path d="M24 1l11.5 11.5H27a3 3 0 0 1-3-3z" fill="#fff" fill-opacity=".5"/>
    <g stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">${sign}</g>`,
  );

export const word = file('#73BFFE', '#68A2F1', '<path d="M10.5 19.5L14.5 32l5-11 5 11 4-12.5"/>');

export const excel = file('#5AE2C4', '#23CFAF', '<path d="M13.5 19l12 13M25.5 19l-12 13"/>');

export const slides = file('#FEA878', '#FE8E67', '<path d="M14.5 32V19h6a4.3 4.3 0 0 1 0 8.6h-6"/>');

export const pdf = file(
  '#FF7777',
  '#FF6060',
  '<path d="M8.8 31V20.5h2.7a3.2 3.2 0 0 1 0 6.4H8.8M17.3 20.5V31h1.4a3.8 3.8 0 0 0 3.8-3.8v-2.9a3.8 3.8 0 0 0-3.8-3.8zM27 31V20.5h4.2M27 25.8h3.4" stroke-width="2.3"/>',
);

export const text = file('#94daff', '#3ebefd', '<path d="M11 19.5h17M11 26h17M11 32.5h9" stroke-width="2.8"/>', 38.068, 39.676);

export const markdown = file(
  '#aac0ff',
  '#817cff',
  '<path d="M9.2 31V20.5l4.6 5.2 4.6-5.2V31M26.5 20.5V31M22.8 27.4l3.7 3.7 3.7-3.7" stroke-width="2.6"/>',
  38.068,
  39.676,
);

export const other = file('#C2D9E5', '#B8CED9', '<path d="M12 25.5v.01M19.5 25.5v.01M27 25.5v.01" stroke-width="4.5"/>');

export const folder = svg(
  39,
  32,
  `${gradient('front', '#ffd978', '#ffcd58')}
  <path d="M1 5.5A4.5 4.5 0 0 1 5.5 1h8.7a4.5 4.5 0 0 1 3.2 1.3L20.2 5h13.3A4.5 4.5 0 0 1 38 9.5V24H1z" fill="#ffb300"/>
  <path d="M1 14a3.5 3.5 0 0 1 3.5-3.5h30A3.5 3.5 0 0 1 38 14v12.5a4.5 4.5 0 0 1-4.5 4.5h-28A4.5 4.5 0 0 1 1 26.5z" fill="url(#front)"/>`,
);

export const image = svg(
  39,
  35,
  `${gradient('ground', '#73DBFF', '#51C5FE')}
  <rect x="1" y="1" width="37" height="33" rx="6" fill="url(#ground)"/>
  <circle cx="12" cy="11.5" r="3.4" fill="#fff"/>
  <path d="M9 28.5c-2.3 0-3.4-2.4-1.9-4.1l6.3-7.1a2.5 2.5 0 0 1 3.7 0l4.2 4.7 3.6-4.6a2.5 2.5 0 0 1 3.9 0l4.6 5.9c1.6 2 .4 5.2-2.2 5.2z" fill="#fff"/>`,
);

export const video = svg(
  39,
  33,
  `${gradient('ground', '#fb6a90', '#f73a6a')}
  <rect x="1" y="1" width="37" height="31" rx="6" fill="url(#ground)"/>
  <path d="M16.5 11.3l8.7 5.2-8.7 5.2z" fill="#fff" stroke="#fff" stroke-width="3" stroke-linejoin="round"/>`,
);

const star = 'M18 3.4l4.1 8.1 8.9 1.4-6.4 6.3 1.4 9L18 24.1l-8 4.1 1.4-9L5 12.9l8.9-1.4z';
const shadow = [3, 5, 7].map((width) => `<path d="${star}" stroke-width="${width}"/>`).join('');

export const starred = svg(
  36,
  34,
  `${gradient('star', '#7ED0FF', '#17AAFF')}
  <g transform="translate(0 1.5)" fill="#17AAFF" stroke="#17AAFF" stroke-linejoin="round" opacity=".1">${shadow}</g>
  <path d="${star}" fill="url(#star)" stroke="url(#star)" stroke-width="3" stroke-linejoin="round"/>`,
);
