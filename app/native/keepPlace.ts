/** On phones lists keep their position by themselves. */
export const keepPlace = (_list: unknown, _options?: { atStart?: boolean }): (() => void) | undefined => undefined;
