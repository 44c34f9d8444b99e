import { gradient, svg } from '../../svg';

/** A kind of earnings: gold shapes that `fill` with `url(#gold)`, on a faint disc. */
export const profit = (shapes: string, from = '#FFCE6B', to = '#FFAA33') =>
  svg(
    80,
    80,
    `${gradient('gold', from, to)}<circle cx="40" cy="40" r="40" fill="#FFB246" fill-opacity=".14"/>
    <g transform="translate(-8 -8) scale(1.2)">${shapes}</g>`,
  );
