import { Toast } from '@ant-design/react-native';
import { coverScreens } from './cover';
import { screens } from './screens';
import { LoadingSpinner } from './views/LoadingSpinner';

const PATIENCE = 300;

/** Covers the screen until the returned function is called. Whoever shows it must also remove it when the work fails. */
export function showLoading(text = '', seconds = 0) {
  const uncover = coverScreens();
  const key = Toast.show({ content: text, icon: <LoadingSpinner />, duration: seconds, mask: true, onClose: uncover });
  return () => {
    uncover();
    Toast.remove(key);
  };
}

/** The same for work that is usually quick: the toast appears only after a moment, and disappears when the user leaves the screen. */
export function showLoadingLate(text = '数据加载中') {
  let remove = () => {};
  const timer = setTimeout(() => (remove = showLoading(text)), PATIENCE);
  const end = () => {
    clearTimeout(timer);
    remove();
  };
  const stopFollowing = screens.screenInFront().onLeave(end);
  return () => {
    stopFollowing();
    end();
  };
}

/** Runs a request that stores its own results. It never rejects: the client has told the user of a failure. */
export async function LazyRequest(request: () => Promise<unknown>, text?: string, onError?: (error: unknown) => void) {
  const remove = showLoadingLate(text);
  try {
    await request();
  } catch (error) {
    console.log('[LazyRequest]', error);
    onError?.(error);
  } finally {
    remove();
  }
}
