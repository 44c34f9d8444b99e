/** Browsers scroll the page by themselves until the field is visible. */
export const useKeyboardCover = (_viewBottom: number) => 0;
