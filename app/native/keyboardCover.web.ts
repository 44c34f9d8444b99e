/** A browser moves the page by itself until the field can be seen. */
export const useKeyboardCover = (_viewHeight: number) => 0;
