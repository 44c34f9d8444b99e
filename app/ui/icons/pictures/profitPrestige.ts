import { profit } from './families/profit';

export const profitPrestige = profit(
  `<g fill="#fff" stroke="#E4BF88" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round">
    <path d="M27 26h-6.5c-.6 9 2.7 14 9 14.5M53 26h6.5c.6 9-2.7 14-9 14.5" fill="none" stroke-width="3"/>
    <path d="M37 46h6v8h-6z"/><path d="M30 54h20a2 2 0 0 1 2 2v3H28v-3a2 2 0 0 1 2-2z"/>
    <path d="M25.5 20.5h29V33c0 8.5-6.3 14.5-14.5 14.5S25.5 41.5 25.5 33z"/>
  </g>
  <path d="M29 24h22v9c0 6.4-4.8 10.9-11 10.9S29 39.4 29 33z" fill="url(#gold)"/>`,
  '#F5C06F',
  '#F0CC8D',
);
