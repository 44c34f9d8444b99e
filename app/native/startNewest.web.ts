import './installedApp';
import { keptUpdate } from './keptUpdate.web';

/** Runs the kept update instead of the page's original script. */
export function startNewest(startThis: () => void) {
  const update = keptUpdate.chooseForStart();
  // Waits until this script has ended. Otherwise Chrome would read the whole script again at the first error that is caught in it.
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
