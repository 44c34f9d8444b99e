import { gradient, svg } from '../svg';

/** A kind of earnings: gold shapes that `fill` with `url(#gold)`, on a faint disc. */
const profit = (shapes: string, from = '#FFCE6B', to = '#FFAA33') =>
  svg(
    80,
    80,
    `${gradient('gold', from, to)}<circle cx="40" cy="40" r="40" fill="#FFB246" fill-opacity=".14"/>
    <g transform="translate(-8 -8) scale(1.2)">${shapes}</g>`,
  );

export const certificate = profit(
  `<rect x="18" y="23" width="44" height="31" rx="4.5" fill="url(#gold)"/>
  <path d="M25.5 32h21M25.5 38.5h12M25.5 45h9" stroke="#fff" stroke-width="3" stroke-linecap="round"/>
  <path d="M45.5 50v13.5l5-3.2 5 3.2V50z" fill="#FF9D2E" stroke="#fff" stroke-width="1.8" stroke-linejoin="round"/>
  <circle cx="50.5" cy="46" r="7.5" fill="#FFF3DC" stroke="#FF9D2E" stroke-width="3"/>`,
);

export const experience = profit(
  `<path d="M40 20l17.3 10v20L40 60 22.7 50V30z" fill="url(#gold)" stroke="url(#gold)" stroke-width="5" stroke-linejoin="round"/>
  <path d="M31 39.5l9-8.5 9 8.5M31 49.5l9-8.5 9 8.5" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`,
);

export const money = profit(
  `<circle cx="40" cy="40" r="22" fill="url(#gold)"/><circle cx="40" cy="40" r="17.5" stroke="#fff" stroke-width="1.8" opacity=".65"/>
  <path d="M33 30.5l7 9 7-9M40 39.5V51M33.5 40.5h13M33.5 45.5h13" stroke="#fff" stroke-width="3.2" stroke-linecap="round" stroke-linejoin="round"/>`,
);

export const points = profit(
  `<path d="M40 20.5l6.2 12.2 13.6 2-9.8 9.6 2.3 13.5L40 51.5l-12.3 6.3L30 44.3l-9.8-9.6 13.6-2z" fill="url(#gold)" stroke="url(#gold)" stroke-width="5" stroke-linejoin="round"/>
  <path d="M30.5 37.5l6-1 2.7-5.5" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>`,
);

export const prestige = profit(
  `<g fill="#fff" stroke="#E4BF88" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round">
    <path d="M27 26h-6.5c-.6 9 2.7 14 9 14.5M53 26h6.5c.6 9-2.7 14-9 14.5" fill="none" stroke-width="3"/>
    <path d="M37 46h6v8h-6z"/><path d="M30 54h20a2 2 0 0 1 2 2v3H28v-3a2 2 0 0 1 2-2z"/>
    <path d="M25.5 20.5h29V33c0 8.5-6.3 14.5-14.5 14.5S25.5 41.5 25.5 33z"/>
  </g>
  <path d="M29 24h22v9c0 6.4-4.8 10.9-11 10.9S29 39.4 29 33z" fill="url(#gold)"/>`,
  '#F5C06F',
  '#F0CC8D',
);
