import { gradient, svg } from '../../svg';

/** The row marks of a student's card: solid orange shapes that `fill` with `url(#orange)`. */
export const studentCard = (width: number, height: number, shapes: string) =>
  svg(width, height, `${gradient('orange', '#FFA122', '#FD7010')}<g fill="url(#orange)">${shapes}</g>`);
