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

/** The beginning of today. A component that reads it is drawn again when the next day begins. */
export function today() {
  turn.reportObserved();
  return beginning();
}
