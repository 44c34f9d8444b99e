import type { EChartsOption } from 'echarts';

/** What the page of a chart is started with. */
export interface ChartStart {
  /** Holds no functions: it travels as text. */
  option?: EChartsOption;
  backgroundColor: string;
  /** Draws without movement, for phones that are slow at it. */
  legacyMode: boolean;
  /** Draws on a canvas instead of as SVG. */
  canvas: boolean;
}

export type ToChart =
  | { types: 'SET_OPTION'; payload: { option: EChartsOption; notMerge: boolean; lazyUpdate: boolean } }
  | { types: 'GET_OPTION'; uuid: string; properties?: string[] }
  | { types: 'SET_BACKGROUND_COLOR'; color: string }
  | { types: 'CLEAR' };

export type FromChart = { types: 'DATA'; payload: unknown } | { types: 'CALLBACK'; uuid: string; payload: unknown };

/** Plain ASCII, which no way into a page changes; unlike its successors `escape` also takes half an emoji. */
export const encodeMessage = (message: object) => escape(JSON.stringify(message));

/** An expression for a script in which no text of the value can become script. */
export const inScript = (value: object) => `JSON.parse(unescape("${encodeMessage(value)}"))`;

/** Pages encode twice. */
export function decodeMessage(text: string): FromChart | undefined {
  try {
    return JSON.parse(unescape(unescape(text))) ?? undefined;
  } catch {
    return undefined;
  }
}
