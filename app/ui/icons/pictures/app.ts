import { gradient, svg } from '../svg';

export const app = svg(
  150,
  150,
  `${gradient('ground', '#BCA1FF', '#677AF6', 'across')}
  <rect width="150" height="150" rx="34" fill="url(#ground)"/>
  <path d="M43 113c-15.5 0-27-11-27-25 0-12.8 9.3-23 22-24.8C42 45 57 33 75.5 33c20 0 36.2 14 39 33C126 68.5 134 78 134 89.5 134 103 123 113 109 113z" fill="#fff"/>
  <path d="M75 55l32 14-32 14-32-14z" fill="#7480F7"/>
  <path d="M56 79.5v11c0 4.7 8.5 9 19 9s19-4.3 19-9v-11l-19 8.3z" fill="#9F92FB"/>
  <path d="M104 71v19" stroke="#7480F7" stroke-width="4.5" stroke-linecap="round"/>`,
);
