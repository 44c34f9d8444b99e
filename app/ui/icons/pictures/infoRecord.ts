import { infoTab } from './families/infoTab';

export const { blue, gray } = infoTab(
  40,
  '<circle cx="29" cy="28.5" r="11.5" fill="#fff"/><circle cx="29" cy="28.5" r="8.8" fill="BODY"/><path d="M29 24v5l3.3 2" stroke="#fff" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>',
);
