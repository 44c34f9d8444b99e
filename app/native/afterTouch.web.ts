/** Longer than a browser takes from the lifted finger to the click. */
const CLICK = 50;

let isDown = false;
let waiting: (() => void)[] = [];

const lift = () => {
  isDown = false;
  const due = waiting;
  waiting = [];
  if (due.length) setTimeout(() => due.forEach((run) => run()), CLICK);
};

window.addEventListener('pointerdown', () => (isDown = true), true);
for (const end of ['pointerup', 'pointercancel']) window.addEventListener(end, lift, true);

/** Browsers click what lies under the finger when it is lifted, so whatever is to cover the page waits until then. */
export const afterTouch = (run: () => void) => void (isDown ? waiting.push(run) : run());
