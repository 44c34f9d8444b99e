import { svg } from '../svg';

export const tab_right_shadow = svg(
  63,
  76,
  `<defs><linearGradient id="fade" x1="0" y1="0" x2="1" y2="0"><stop offset="0" stop-color="#fff" stop-opacity="0"/><stop offset=".7" stop-color="#fff" stop-opacity=".9"/><stop offset="1" stop-color="#fff"/></linearGradient></defs>
  <path d="M0 0h63v76H0z" fill="url(#fade)"/>`,
);
