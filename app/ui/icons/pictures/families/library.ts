import { gradient, svg } from '../../svg';

/** The marks of a teaching-library entry's fields: solid orange shapes that `fill` with `url(#orange)`. */
export const library = (width: number, height: number, shapes: string) =>
  svg(width, height, `${gradient('orange', '#FEA521', '#FF7100')}<g fill="url(#orange)">${shapes}</g>`);
