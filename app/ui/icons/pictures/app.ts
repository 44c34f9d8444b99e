import { gradient, svg } from '../svg';

export const app = svg(
  150,
  150,
  `${gradient('ground', '#BCA1FF', '#677AF6', 'across')}
  <rect width="150" height="150" rx="34" fill="url(#ground)"/>
  <path d="M47 106c-13.8 0-24-9.8-24-22.4 0-11.4 8.2-20.7 19.4-22.1C46 46.4 58.6 36 74 36c17.4 0 31.4 12.4 33.8 28.8C119 66.3 127 75 127 85.6 127 97.2 117.5 106 105.5 106z" fill="#fff"/>
  <path d="M75 57l27 11.5L75 80 48 68.5z" fill="#7B7CF7"/>
  <path d="M59.5 77.5v9.2c0 3.8 7 7.3 15.5 7.3s15.5-3.5 15.5-7.3v-9.2L75 84.2z" fill="#A08DFB"/>
  <path d="M99 70v14.5" stroke="#7B7CF7" stroke-width="3.5" stroke-linecap="round"/>`,
);
