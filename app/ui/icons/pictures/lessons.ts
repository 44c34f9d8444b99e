import { seal } from '../marks/stamps';
import { svg } from '../svg';

const action = (color: string, sign: string) =>
  svg(20, 20, `<g stroke="${color}" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round">${sign}</g>`);

/** What is done with a lesson: a calendar without a day, a bell, a door, a ticked card, and a pencil. */
export const leave = action(
  '#F5A623',
  '<rect x="3" y="4" width="14" height="13" rx="2"/><path d="M3 8h14M7 2.5v3M13 2.5v3M8 11l4 3.5M12 11l-4 3.5"/>',
);
export const begin = action('#FF781B', '<path d="M5 14V9a5 5 0 0 1 10 0v5l1.5 1.5h-13zM8.5 17.5h3M10 2.5V4"/>');
export const end = action('#FF781B', '<path d="M11 3H5v14h6M9 10h8M14 7l3 3-3 3"/>');
export const consume = action('#5FC329', '<rect x="2.5" y="4.5" width="15" height="11" rx="2"/><path d="M2.5 8h15M9 12l1.7 1.6L14 10.5"/>');
export const explain = action('#FF3F56', '<path d="M4 16l.6-3.2L13 4.4l2.6 2.6-8.4 8.4zM11 17h6"/>');

export const consumed = seal('已消课', '#5FC329');
export const notConsumed = seal('未消课', '#677BF6');

const panel = (color: string, tint: string) =>
  svg(
    75,
    67,
    `<rect width="75" height="67" rx="8" fill="${tint}"/><path d="M47.7 0A20 20 0 0 0 75 25.9V8a8 8 0 0 0-8-8z" fill="${color}" opacity=".14"/>`,
  );

/** Behind the counters of a roll call. */
export const notSigned = panel('#FF781B', '#FFF3EA');
export const onLeave = panel('#17AAFF', '#E8F7FF');
export const truant = panel('#F46161', '#FFEEEE');

/** A face in a frame, and the same with a tick. */
const face = (color: string, sign: string) =>
  action(color, `<path d="M3 7V5a2 2 0 0 1 2-2h2M13 3h2a2 2 0 0 1 2 2v2M17 13v2a2 2 0 0 1-2 2h-2M7 17H5a2 2 0 0 1-2-2v-2"/>${sign}`);
export const collectFace = face('#17AAFF', '<path d="M7.5 8v.5M12.5 8v.5M7.5 12.2c1.4 1.3 3.6 1.3 5 0"/>');
export const checkFace = face('#5FC329', '<path d="M7 10.2l2.2 2.2L13.2 8"/>');
