/** Not every browser keeps the place of what is read while something is added before it. */
const isNeeded = !CSS.supports('overflow-anchor: auto');

/** Follows a list until the returned function is called. A list that stands at its start shows what is added there, unless `atStart`. */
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
