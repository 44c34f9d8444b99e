import { gradient, svg } from '../svg';

/** A solid body with white marks on it: a tab of the attendance, chosen and not. */
function duty(body: string, marks: string) {
  const draw = (from: string, to: string) =>
    svg(
      40,
      40,
      `${gradient('body', from, to)}<g fill="url(#body)">${body}</g>
      <g stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">${marks.replaceAll('BODY', to)}</g>`,
    );
  return { blue: draw('#76C4FC', '#3CAFF8'), gray: draw('#E8E8E8', '#CCCCCC') };
}

/** A clock with a tick. */
export const punch = duty(
  '<circle cx="20" cy="20" r="17.5"/>',
  '<path d="M20 10.5V20l6.5 4"/><path d="M20 5.5v.5M34.5 20h-.5M20 34.5V34M5.5 20H6" stroke-width="2.2"/>',
);

/** Columns on a sheet. */
export const figures = duty(
  '<rect x="3" y="3" width="34" height="34" rx="8"/>',
  '<path d="M12 28.5v-7M20 28.5v-17M28 28.5v-11" stroke-width="4"/>',
);

/** A month with a marked day. */
export const month = duty(
  '<path d="M11.5 2.5v5M28.5 2.5v5" stroke="url(#body)" stroke-width="4" stroke-linecap="round"/><rect x="3" y="5.5" width="34" height="32" rx="8"/>',
  '<path d="M9.5 14.5h21"/><path d="M13.5 25l4.5 4.5 8.5-8.5" stroke-width="3.4"/>',
);
