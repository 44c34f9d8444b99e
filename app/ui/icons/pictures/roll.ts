import { gradient, svg } from '../svg';

const transfer = (from: string, to: string, mark: string) =>
  svg(
    40,
    40,
    `${gradient('disc', from, to)}<circle cx="20" cy="20" r="19" fill="url(#disc)"/>
    <g stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">${mark}</g>`,
  );

export const rollIn = transfer(
  '#98E353',
  '#5FC329',
  '<path d="M22.5 11.5H26a3 3 0 0 1 3 3v11a3 3 0 0 1-3 3h-3.5M10.5 20h11M17 15l5 5-5 5"/>',
);
export const rollOut = transfer(
  '#FAD961',
  '#F5A623',
  '<path d="M17.5 11.5H14a3 3 0 0 0-3 3v11a3 3 0 0 0 3 3h3.5M18.5 20h11M25 15l5 5-5 5"/>',
);
