/** Less than this is a browser's own bar that comes and goes. */
const SMALLEST_KEYBOARD = 120;

export function followKeyboardTop(onChange: (top?: number) => void) {
  const view = window.visualViewport;
  const onResize = () => {
    const isOpen = window.innerHeight - view!.height > SMALLEST_KEYBOARD;
    // The browser has moved the whole page up to show the field; here the field moves up by itself.
    if (isOpen) window.scrollTo(0, 0);
    onChange(isOpen ? view!.height : undefined);
  };
  view?.addEventListener('resize', onResize);
  return () => view?.removeEventListener('resize', onResize);
}
