import { useRoute } from '@react-navigation/native';
import { HeaderButton } from '../../../navigation/HeaderButton';
import { screenOf } from '../../../navigation/NavigationService';
import { handBack } from '../../../navigation/sendAndClose';

/** The button that hands a choice back and closes its screen. */
export function PickerHeader({ onConfirm }: { onConfirm: () => void }) {
  const { key } = useRoute();
  return <HeaderButton title="确定" onPress={() => handBack(screenOf(key), onConfirm)} />;
}
