/** Some browsers don't keep the reading position when something is added above it. */
const isNeeded = !CSS.supports('overflow-anchor: auto');

/**
 * Keeps the reading position of a list until the returned function is called. A list at its very start shows what is added there, unless
 * `atStart` is set.
 */
export function keepPlace(list: { getScrollableNode(): unknown }, { atStart = false } = {}) {
  if (!isNeeded && !atStart) return;
  const node = list.getScrollableNode() as HTMLElement;
  const content = node.firstElementChild!;
  let anchor: HTMLElement | undefined;
  let place = 0;
  const choose = () => {
    const cells = [...content.children] as HTMLElement[];
    anchor = cells.find(({ offsetTop, offsetHeight }) => offsetTop + offsetHeight > node.scrollTop);
    place = anchor?.offsetTop ?? 0;
  };
  const observer = new ResizeObserver(() => {
    const isOurs = node.scrollTop > 0 ? isNeeded : atStart;
    if (isOurs && anchor?.isConnected) node.scrollTop += anchor.offsetTop - place;
    choose();
  });
  observer.observe(content);
  node.addEventListener('scroll', choose, { passive: true });
  return () => {
    observer.disconnect();
    node.removeEventListener('scroll', choose);
  };
}
