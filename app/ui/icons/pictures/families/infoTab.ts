import { gradient, svg } from '../../svg';

/** A tab of the information library, selected and not: a sheet of entries, and what one does with them in its corner. */
export function infoTab(width: number, corner: string) {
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
