import { gradient, svg } from '../svg';

const badge = (from: string, to: string, sign: string) =>
  svg(
    16,
    16,
    `${gradient('badge', from, to)}<rect width="16" height="16" rx="4" fill="url(#badge)"/><g fill="#fff" stroke="#fff" stroke-linecap="round" stroke-linejoin="round">${sign}</g>`,
  );

/** A speech bubble. */
export const returnVisit = badge(
  '#5CC4FF',
  '#1A93F5',
  '<path d="M4.4 4.2h7.2c.6 0 1 .4 1 1v4c0 .6-.4 1-1 1H7.8l-2.4 2v-2h-1c-.6 0-1-.4-1-1v-4c0-.6.4-1 1-1z" stroke-width=".6"/>',
);

/** Two people. */
export const parentMeet = badge(
  '#FFB648',
  '#FD7B1A',
  '<g stroke="none"><circle cx="5.7" cy="5.6" r="1.9"/><circle cx="10.7" cy="6.2" r="1.6"/><path d="M2.5 12c0-2.2 1.4-3.6 3.2-3.6S8.9 9.8 8.9 12zM9.9 12c0-1.3-.3-2.3-.9-3 .5-.3 1.1-.5 1.7-.5 1.6 0 2.8 1.2 2.8 3.5z"/></g>',
);

/** A board on its stand. */
export const teacherMeet = badge(
  '#8ADB63',
  '#4FB82B',
  '<path d="M3.5 4.4h9v5h-9zM8 9.8v1.4M5.8 12.6L8 11l2.2 1.6" fill="none" stroke-width="1.3"/>',
);
