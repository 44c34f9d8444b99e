import { gradient, svg } from '../../svg';

/** A solid body with white marks on it: the tabs of the attendance, chosen and not, and the checks of a departure. */
export function duty(body: string, marks: string) {
  const draw = (from: string, to: string) =>
    svg(
      40,
      40,
      `${gradient('body', from, to)}<g fill="url(#body)">${body}</g>
      <g stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">${marks.replaceAll('BODY', to)}</g>`,
    );
  return { blue: draw('#76C4FC', '#3CAFF8'), gray: draw('#E8E8E8', '#CCCCCC') };
}
