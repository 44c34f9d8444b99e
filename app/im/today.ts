import dayjs from 'dayjs';
import { createAtom } from 'mobx';

const MINUTE = 60_000;

const beginning = () => dayjs().startOf('day');

let drawn: dayjs.Dayjs;
let timer: ReturnType<typeof setInterval>;

/** A timer for midnight would come too late on a phone that sleeps until then. */
function watch() {
  drawn = beginning();
  timer = setInterval(() => {
    if (beginning().isSame(drawn)) return;
    drawn = beginning();
    turn.reportChanged();
  }, MINUTE);
}

const turn = createAtom('day', watch, () => clearInterval(timer));

/** When the present day began. What is drawn with it is drawn anew on the next day. */
export function today() {
  turn.reportObserved();
  return beginning();
}
