import { gradient, svg } from '../svg';

export const revocation = svg(
  55,
  55,
  `${gradient('disc', '#FFD862', '#FFA800')}
  <circle cx="27.5" cy="30" r="22.5" fill="#FFA800" opacity=".22"/><circle cx="27.5" cy="26" r="22.5" fill="url(#disc)"/>
  <path d="M23.5 14.5L17 21l6.5 6.5M18 21h12.5a7.5 7.5 0 0 1 0 15H22" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`,
);
