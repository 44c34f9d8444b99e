import { gradient, svg } from '../svg';

/** A dot beside a change of the log, on the line that ties it to its neighbours. */
const connector = (line: string) =>
  svg(
    12,
    100,
    `${gradient('dot', '#5CC4FF', '#1A93F5')}<path d="${line}" stroke="#D5E8F6" stroke-width="2"/><circle cx="6" cy="50" r="6" fill="#DDF1FF"/><circle cx="6" cy="50" r="3.5" fill="url(#dot)"/>`,
  );

export const first = connector('M6 50v50');
export const middle = connector('M6 0v100');
export const last = connector('M6 0v50');
export const lone = connector('');
