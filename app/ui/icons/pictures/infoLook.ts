import { infoTab } from './families/infoTab';

export const { blue, gray } = infoTab(
  44,
  '<path d="M36 32l5 5" stroke="#fff" stroke-width="9" stroke-linecap="round"/><circle cx="30.5" cy="26" r="10.5" fill="#fff"/><circle cx="30.5" cy="26" r="6" stroke="BODY" stroke-width="3.6"/><path d="M35.5 31.5l5 5" stroke="BODY" stroke-width="4" stroke-linecap="round"/>',
);
