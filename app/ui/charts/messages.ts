import type { EChartsOption } from 'echarts';

/** The first message to a chart's page. */
export interface ChartStart {
  /** It is sent as text, so it cannot hold functions. */
  option?: EChartsOption;
  backgroundColor: string;
  /** Draws without animations, for slow phones. */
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

/**
 * Encodes a message as plain ASCII, which reaches every web view unchanged. `escape` is used because its successors fail at half an emoji.
 */
export const encodeMessage = (message: object) => escape(JSON.stringify(message));

/** An expression that gives the value inside a script. Text in the value can never run as script. */
export const inScript = (value: object) => `JSON.parse(unescape("${encodeMessage(value)}"))`;

/** Decodes a message from a page, which encodes it twice. */
export function decodeMessage(text: string): FromChart | undefined {
  try {
    return JSON.parse(unescape(unescape(text))) ?? undefined;
  } catch {
    return undefined;
  }
}
