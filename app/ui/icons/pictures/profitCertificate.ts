import { profit } from './families/profit';

export const profitCertificate = profit(
  `<rect x="18" y="23" width="44" height="31" rx="4.5" fill="url(#gold)"/>
  <path d="M25.5 32h21M25.5 38.5h12M25.5 45h9" stroke="#fff" stroke-width="3" stroke-linecap="round"/>
  <path d="M45.5 50v13.5l5-3.2 5 3.2V50z" fill="#FF9D2E" stroke="#fff" stroke-width="1.8" stroke-linejoin="round"/>
  <circle cx="50.5" cy="46" r="7.5" fill="#FFF3DC" stroke="#FF9D2E" stroke-width="3"/>`,
);
