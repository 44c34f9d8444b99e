import { svg } from '../svg';

export const avatar = svg(
  100,
  100,
  `<defs><clipPath id="disc"><circle cx="50" cy="50" r="50"/></clipPath></defs>
  <g clip-path="url(#disc)">
    <path d="M0 0h100v100H0z" fill="#D3EBFF"/>
    <path d="M14 104c0-20 15-31 36-31s36 11 36 31z" fill="#4FA9F7"/>
    <path d="M38 73.5L50 86l12-12.5-4-6H42z" fill="#fff"/>
    <path d="M42 60h16v11.5a8 8 0 0 1-16 0z" fill="#F9CBA6"/>
    <circle cx="28.5" cy="47" r="5" fill="#FFDCC0"/><circle cx="71.5" cy="47" r="5" fill="#FFDCC0"/>
    <path d="M29 38h42v9c0 12.5-9 21.5-21 21.5S29 59.5 29 47z" fill="#FFE3CB"/>
    <path d="M27 45c-2.5-17 7-28 23.5-28S75.5 28 73 45c-2.3-1-3.6-4.6-4.2-9.5-9 1-19.5-.5-26.3-5.5-2.8 4.5-6.8 6.8-11.3 7.6-.5 3.6-1.8 6.4-4.2 7.4z" fill="#3F4E6E"/>
    <path d="M41 48v1.5M59 48v1.5" stroke="#3F4E6E" stroke-width="4" stroke-linecap="round"/>
    <path d="M45 57.5c2.8 2.6 7.2 2.6 10 0" stroke="#E58C6C" stroke-width="2.6" stroke-linecap="round"/>
  </g>`,
);

export const boy = svg(
  33,
  32,
  '<g stroke="#16AAFF" stroke-width="4.4" stroke-linecap="round" stroke-linejoin="round"><circle cx="12" cy="20.2" r="9.2"/><path d="M18.8 13.4L30 2.8M19.2 2.8H30.2v11"/></g>',
);

export const girl = svg(
  26,
  36,
  '<g stroke="#FF88D3" stroke-width="4.6" stroke-linecap="round"><circle cx="13" cy="12.5" r="9.7"/><path d="M13 22.5v11M7 28h12"/></g>',
);
