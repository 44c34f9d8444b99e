import { Portal, Toast } from '@ant-design/react-native';
import { afterTouch } from '../../native/afterTouch';
import { isTyping } from '../../native/textField';
import { coverScreens } from '../dialogs/cover';
import { clearText } from '../texts/shortText';
import { LoadingCover } from '../views/LoadingCover';
import { screens } from '../window/screens';

/** People notice a wait that is longer than this many milliseconds. */
const PATIENCE = 300;

function cover(text: string, patience: number, canLeave?: boolean) {
  const uncover = coverScreens(canLeave);
  // Whoever types a search goes on typing while it loads.
  const onBack = ios && canLeave ? screens.goBack : undefined;
  const key = Portal.add(<LoadingCover text={text} patience={patience} mask={!canLeave || !isTyping()} onBack={onBack} />);
  return () => {
    uncover();
    Portal.remove(key);
  };
}

/**
 * For work that changes something. Nothing can be touched or left until the returned function is called; the toast is drawn if that takes
 * a while. Most work is better run with `attempt`.
 */
export const showLoading = (text = '') => cover(text, PATIENCE);

/**
 * For work that only loads: nothing is covered before the toast appears, and it disappears when the user leaves the screen. On a bad network
 * that takes long, so Android's back key and the back arrow of iPhones still lead back.
 */
export function showLoadingLate(text = '数据加载中') {
  let isOver = false;
  let remove = () => {};
  const show = () => {
    if (!isOver) remove = cover(text, 0, true);
  };
  const timer = setTimeout(afterTouch, PATIENCE, show);
  const end = () => {
    isOver = true;
    clearTimeout(timer);
    remove();
  };
  let stopFollowing = () => {};
  // A filter's screen closes right after its list has begun to load: what counts is the screen that is in front then.
  queueMicrotask(() => {
    if (!isOver) stopFollowing = screens.screenInFront().onLeave(end);
  });
  return () => {
    stopFollowing();
    end();
  };
}

/** Shows a success toast and waits until it has closed. Nothing else can be touched meanwhile. */
export async function showSuccess(text: string, seconds = 2) {
  const uncover = coverScreens();
  clearText();
  await new Promise<void>((resolve) => void Toast.success(text, seconds, resolve));
  uncover();
}
