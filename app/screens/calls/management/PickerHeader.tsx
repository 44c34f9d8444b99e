import { useRoute } from '@react-navigation/native';
import { screenOf } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import { handBack } from '../../../navigation/sendAndClose';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';

/** The button that hands a choice back and closes its screen. */
export function PickerHeader({ onConfirm }: { onConfirm: () => void }) {
  const { key } = useRoute();
  const button = () => (
    <AppHeaderButtons>
      <Item title="确定" onPress={() => handBack(screenOf(key), onConfirm)} />
    </AppHeaderButtons>
  );
  return <Header headerRight={button} />;
}
