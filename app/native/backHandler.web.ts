import { BackHandler } from 'react-native';
import { isTyping } from './textField';

type Listener = () => boolean | null | undefined;

const listeners: Listener[] = [];

function addEventListener(_event: 'hardwareBackPress', listener: Listener) {
  listeners.push(listener);
  const remove = () => {
    const at = listeners.indexOf(listener);
    if (at >= 0) listeners.splice(at, 1);
  };
  return { remove };
}

/** Escape acts as the back key. As on phones it first closes the keyboard, then goes to the newest listener that handles it. */
function press({ key }: KeyboardEvent) {
  if (key !== 'Escape') return;
  if (isTyping()) (document.activeElement as HTMLElement).blur();
  else [...listeners].reverse().some((listener) => listener());
}

window.addEventListener('keyup', press);

// The component kit uses this object too.
Object.assign(BackHandler, { addEventListener });

export { BackHandler };
