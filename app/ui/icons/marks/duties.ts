import { svg } from '../svg';

const duty = (character: string) =>
  svg(
    24,
    24,
    `<circle cx="12" cy="12" r="11" fill="currentColor"/>
    <text x="12" y="16.4" text-anchor="middle" font-size="12.5" font-weight="500" fill="#fff">${character}</text>`,
  );

export const parents = duty('家');
export const student = duty('学');
export const group = duty('班');
export const teacher = duty('师');
