/** A smaller change in height comes from the browser's own bars. */
const SMALLEST_KEYBOARD = 120;

export function followKeyboardTop(onChange: (top?: number) => void) {
  const view = window.visualViewport;
  const onResize = () => {
    const isOpen = window.innerHeight - view!.height > SMALLEST_KEYBOARD;
    // The browser has scrolled the whole page to show the field. That is undone, because the app moves the field itself.
    if (isOpen) window.scrollTo(0, 0);
    onChange(isOpen ? view!.height : undefined);
  };
  view?.addEventListener('resize', onResize);
  return () => view?.removeEventListener('resize', onResize);
}
