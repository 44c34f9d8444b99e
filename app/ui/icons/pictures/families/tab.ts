import { gradient, svg } from '../../svg';

const GREY = ['#EEEEEE', '#D8D8D8'];
const BLUE = ['#95D8FE', '#33B4FF'];

/** A tab's picture as it is and as the selected one: the same outline around a grey and a blue body. */
export function tab(width: number, height: number, body: string, lines: string, grey = GREY, blue = BLUE) {
  const draw = ([from, to]: string[]) =>
    svg(
      width,
      height,
      `${gradient('body', from, to)}
      <g stroke="#333" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"><path fill="url(#body)" d="${body}"/>${lines}</g>`,
    );
  return { normal: draw(grey), focused: draw(blue) };
}
