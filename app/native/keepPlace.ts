/** A phone's own list keeps its place. */
export const keepPlace = (_list: unknown, _options?: { atStart?: boolean }): (() => void) | undefined => undefined;
