const { flushSync } = require('react-dom') as { flushSync: (run: () => void) => void };

/** Longer than a browser takes from the lifted finger to the click. */
const CLICK = 50;

let isDown = false;
let waiting: (() => void)[] = [];

const lift = () => {
  isDown = false;
  const due = waiting;
  waiting = [];
  if (due.length) setTimeout(() => due.forEach(afterTouch), CLICK);
};

window.addEventListener('pointerdown', () => (isDown = true), true);
for (const end of ['pointerup', 'pointercancel']) window.addEventListener(end, lift, true);

/**
 * Browsers click what lies under the finger when it is lifted, so whatever is to cover the page waits until then. It is drawn at once: a
 * touch could begin in between.
 */
export function afterTouch(run: () => void) {
  if (isDown) waiting.push(run);
  else flushSync(run);
}
