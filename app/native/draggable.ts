/** The style of items that are dragged inside a scrolling list. Phones need none. */
export const draggable: object | undefined = undefined;
