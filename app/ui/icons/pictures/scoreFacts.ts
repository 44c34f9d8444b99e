import { studentCard } from './studentCard';

const line = (d: string) => `<path d="${d}" fill="none" stroke="#fff" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/>`;

const fact = (shapes: string) => studentCard(16, 16, shapes);

/** A name card. */
export const number = fact(`<rect x="1" y="2.5" width="14" height="11" rx="2"/>${line('M4 6.5h3.5M4 9.5h3.5M10.5 6.5h1.5M10.5 9.5h1.5')}`);

export const adder = fact(
  '<circle cx="8" cy="4.7" r="3.4"/><path d="M8 9.2c4 0 6.3 2 6.3 4.6 0 .8-.5 1.2-1.2 1.2H2.9c-.7 0-1.2-.4-1.2-1.2 0-2.6 2.3-4.6 6.3-4.6z"/>',
);

/** A book. */
export const subject = fact(
  `<path d="M3.5 1h9c.8 0 1.5.7 1.5 1.5v11c0 .8-.7 1.5-1.5 1.5h-9C2.7 15 2 14.3 2 13.5v-11C2 1.7 2.7 1 3.5 1z"/>${line('M5.5 5h5M5.5 8h5')}`,
);

/** A marked paper. */
export const score = fact(
  `<path d="M3 1h7l4 4v8.5c0 .8-.7 1.5-1.5 1.5h-9.5c-.8 0-1.5-.7-1.5-1.5v-11C1.5 1.7 2.2 1 3 1z"/>${line('M4.8 9l2.3 2.3L11 7')}`,
);

/** Steps to a first place. */
export const rank = fact('<path d="M1 8h4v7H1zM6 2h4v13H6zM11 5.5h4V15h-4z"/>');
