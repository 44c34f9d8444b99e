import { gradient, svg } from '../svg';

const shadow = [22.5, 23.5, 24.5].map((radius) => `<circle cx="27.5" cy="28.5" r="${radius}" opacity=".12"/>`).join('');

export const revocation = svg(
  55,
  55,
  `${gradient('disc', '#FFD862', '#FFA800')}
  <g fill="#FFA800">${shadow}</g><circle cx="27.5" cy="25.5" r="22.5" fill="url(#disc)"/>
  <path d="M23.5 14L17 20.5l6.5 6.5M18 20.5h12.5a7.5 7.5 0 0 1 0 15H22" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`,
);
