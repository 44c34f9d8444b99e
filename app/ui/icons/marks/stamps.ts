import { svg } from '../svg';

export const stamp = (word: string) =>
  svg(
    64,
    64,
    `<g transform="rotate(-18 32 32)" stroke="currentColor" stroke-linecap="round">
      <path d="M5.3 23.5a28 28 0 0 1 53.4 0zM5.3 40.5a28 28 0 0 0 53.4 0z" stroke-width="2.2" stroke-linejoin="round"/>
      <path d="M12.5 19a23.4 23.4 0 0 1 39 0M12.5 45a23.4 23.4 0 0 0 39 0" stroke-width="1.2" stroke-dasharray="0 3.2"/>
    </g>
    <text transform="rotate(-18 32 32)" x="32.5" y="37.4" text-anchor="middle" font-size="15" font-weight="600" letter-spacing="1" fill="currentColor">${word}</text>`,
  );

/** A stamp in a colour of its own. */
export const seal = (word: string, color: string) => stamp(word).replaceAll('currentColor', color);

export const completed = stamp('已完成');
export const expired = stamp('已过期');
