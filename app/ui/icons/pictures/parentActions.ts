import { gradient, svg } from '../svg';

const action = (from: string, to: string, sign: string) =>
  svg(
    30,
    30,
    `${gradient('disc', from, to)}<circle cx="15" cy="15" r="15" fill="url(#disc)"/><g stroke="#fff" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round">${sign}</g>`,
  );

/** A pencil over a line, a calendar, a question, two ways that cross, and a way out. */
export const follow = action('#5CC4FF', '#1A93F5', '<path d="M9.5 17.5 17.8 9.2l3 3-8.3 8.3H9.5zM16 11l3 3M16.5 21.5h5"/>');
export const appointment = action(
  '#FFB648',
  '#FD7B1A',
  '<rect x="8.5" y="9.5" width="13" height="12" rx="2"/><path d="M8.5 13.5h13M12 7.8v3M18 7.8v3M12.5 17.3l1.8 1.8 3.2-3.2"/>',
);
export const ask = action(
  '#7CD992',
  '#33B45A',
  '<path d="M15 8c4.1 0 7 2.6 7 6s-2.9 6-7 6c-.8 0-1.6-.1-2.3-.3L9 21.5l.8-3.3C8.7 17.1 8 15.7 8 14c0-3.4 2.9-6 7-6z"/><path d="M12 14h.01M15 14h.01M18 14h.01" stroke-width="2.2"/>',
);
export const transfer = action('#A795FF', '#7459F0', '<path d="M8.5 12.3h12.5M17.8 9l3.2 3.3M21.5 17.7H9M12.2 21 9 17.7"/>');
export const giveUp = action(
  '#FF9C8F',
  '#F2604D',
  '<path d="M16.5 9H11a1.5 1.5 0 0 0-1.5 1.5v9A1.5 1.5 0 0 0 11 21h5.5M14 15h8M19.3 12.2 22 15l-2.7 2.8"/>',
);

const order = (sign: string) =>
  svg(
    18,
    18,
    `${gradient('sheet', '#5CC4FF', '#1A93F5')}<rect x="2" y="1" width="14" height="16" rx="2.5" fill="url(#sheet)"/><g stroke="#fff" stroke-width="1.4" stroke-linecap="round">${sign}</g>`,
  );

export const checkOrder = order('<path d="M5.4 5.6h7.2M5.4 9h7.2M5.4 12.4h4"/>');
export const addOrder = order('<path d="M9 5.4v7.2M5.4 9h7.2"/>');
