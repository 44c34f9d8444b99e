import { gradient, svg } from '../svg';

const SHEET = '<path d="M4 1.5h8.2L16 5.3v11.2a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2v-13a2 2 0 0 1 2-2z" fill="url(#sheet)"/>';
const CORNER = '<path d="M12.2 1.5v2.3a1.5 1.5 0 0 0 1.5 1.5H16z" fill="#fff" fill-opacity=".6"/>';

const record = (from: string, to: string, sign: string) =>
  svg(18, 20, `${gradient('sheet', from, to)}${SHEET}${CORNER}<g stroke="#fff" stroke-width="1.4" stroke-linecap="round">${sign}</g>`);

/** A sheet with lines on it, and one with a clock. */
export const form = record('#5CC4FF', '#1A93F5', '<path d="M5.2 8.6h7.6M5.2 11.6h7.6M5.2 14.6h4.4"/>');
export const appointment = record(
  '#FFB648',
  '#FD7B1A',
  '<circle cx="9" cy="11.8" r="3.9"/><path d="M9 9.9v2l1.4.9" stroke-linejoin="round"/>',
);
