/** A browser would choose text or open a menu of its own. */
export const holdable = {
  style: { userSelect: 'none', WebkitTouchCallout: 'none' },
  onContextMenu: (event: Event) => event.preventDefault(),
};
