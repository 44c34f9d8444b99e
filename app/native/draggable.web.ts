/** A browser would scroll the list as soon as the finger moves. */
export const draggable = { touchAction: 'none' };
