import { ActionSheet } from '@ant-design/react-native';
import { takeBackKey } from './backKey';

/** Shows a list of choices with a cancel button. */
export function offer(ways: string[], onChoose: (index: number) => void) {
  const freeBackKey = takeBackKey(() => {
    freeBackKey();
    ActionSheet.close();
  });
  ActionSheet.showActionSheetWithOptions({ options: [...ways, '取消'], cancelButtonIndex: ways.length }, (index) => {
    freeBackKey();
    if (index in ways) onChoose(index);
  });
}
