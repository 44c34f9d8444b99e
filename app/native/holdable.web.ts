/** Without these a browser would select text or open its own menu. */
export const holdable = {
  style: { userSelect: 'none', WebkitTouchCallout: 'none' },
  onContextMenu: (event: Event) => event.preventDefault(),
};
