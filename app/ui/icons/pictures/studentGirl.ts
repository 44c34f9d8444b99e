import { svg } from '../svg';

export const studentGirl = svg(
  26,
  36,
  '<g stroke="#FF88D3" stroke-width="4.6" stroke-linecap="round"><circle cx="13" cy="12.5" r="9.7"/><path d="M13 22.5v11M7 28h12"/></g>',
);
