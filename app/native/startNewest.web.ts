import './installedApp';
import { keptUpdate } from './keptUpdate.web';

/** Runs the kept update instead of the page's original script. */
export function startNewest(startThis: () => void) {
  const update = keptUpdate.chooseForStart();
  // Not before the script has ended: at the first error that is caught within it, Chrome reads the whole script again.
  if (!update) return queueMicrotask(startThis);
  keptUpdate
    .readScript()
    .then((script) => {
      const element = document.createElement('script');
      element.src = URL.createObjectURL(script);
      globalThis.runningUpdate = update;
      document.body.append(element);
    })
    .catch(startThis);
}
