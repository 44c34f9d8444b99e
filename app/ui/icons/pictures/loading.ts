import { gradient, svg } from '../svg';

export const loading = svg(
  117,
  117,
  `${gradient('arc', '#97B9FF', '#5E83FF')}
  <circle cx="58.5" cy="58.5" r="46" stroke="#EFF2FF" stroke-width="15"/>
  <path d="M58.5 12.5a46 46 0 0 1 0 92" stroke="url(#arc)" stroke-width="15" stroke-linecap="round"/>`,
);
