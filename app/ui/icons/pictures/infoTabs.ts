import { gradient, svg } from '../svg';

/** A tab of the information library, selected and not: a sheet of entries, and what one does with them in its corner. */
function infoTab(width: number, corner: string) {
  const draw = (from: string, to: string) =>
    svg(
      width,
      40,
      `${gradient('sheet', from, to)}
      <rect x="2" y="1.5" width="31" height="37" rx="6" fill="url(#sheet)"/>
      <path d="M9.5 11.5h16M9.5 19.5h9M9.5 27.5h5" stroke="#fff" stroke-width="3.2" stroke-linecap="round"/>${corner.replaceAll('BODY', to)}`,
    );
  return { blue: draw('#76C4FC', '#3CAFF8'), gray: draw('#E8E8E8', '#CCCCCC') };
}

export const look = infoTab(
  44,
  '<path d="M36 32l5 5" stroke="#fff" stroke-width="9" stroke-linecap="round"/><circle cx="30.5" cy="26" r="10.5" fill="#fff"/><circle cx="30.5" cy="26" r="6" stroke="BODY" stroke-width="3.6"/><path d="M35.5 31.5l5 5" stroke="BODY" stroke-width="4" stroke-linecap="round"/>',
);

export const record = infoTab(
  40,
  '<circle cx="29" cy="28.5" r="11.5" fill="#fff"/><circle cx="29" cy="28.5" r="8.8" fill="BODY"/><path d="M29 24v5l3.3 2" stroke="#fff" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>',
);
