import { gradient, svg } from '../../svg';

/** A sheet with a folded corner in the colour of its kind, and the kind's sign on it in white. */
export const file = (from: string, to: string, sign: string, width = 39, height = 40) =>
  svg(
    width,
    height,
    `${gradient('sheet', from, to)}
    <path d="M8.5 1H24l11.5 11.5V34a5 5 0 0 1-5 5h-22a5 5 0 0 1-5-5V6a5 5 0 0 1 5-5z" fill="url(#sheet)"/>
    <path d="M24 1l11.5 11.5H27a3 3 0 0 1-3-3z" fill="#fff" fill-opacity=".5"/>
    <g stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">${sign}</g>`,
  );
