/** Without this style a browser scrolls the list instead of dragging the item. */
export const draggable = { touchAction: 'none' };
