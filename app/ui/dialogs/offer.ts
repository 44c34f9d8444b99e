import { ActionSheet } from '@ant-design/react-native';
import { screens } from '../window/screens';
import { takeBackKey } from './backKey';

/** Shows a list of choices with a cancel button. */
export function offer(ways: string[], onChoose: (index: number) => void) {
  const close = () => {
    free();
    ActionSheet.close();
  };
  const freeBackKey = takeBackKey(close);
  const stopFollowing = screens.screenInFront().onLeave(close);
  const free = () => {
    freeBackKey();
    stopFollowing();
  };
  ActionSheet.showActionSheetWithOptions({ options: [...ways, '取消'], cancelButtonIndex: ways.length }, (index) => {
    free();
    if (index in ways) onChoose(index);
  });
}
