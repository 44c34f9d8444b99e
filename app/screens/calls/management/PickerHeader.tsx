import { useNavigation } from '@react-navigation/native';
import { Header } from '../../../navigation/ScreenFrame';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';

/** The button that hands a choice back and closes its screen. */
export function PickerHeader({ onConfirm }: { onConfirm: () => void }) {
  const navigation = useNavigation();
  const confirm = () => {
    // A second tap comes while the screen is already on its way out.
    if (!navigation.isFocused()) return;
    onConfirm();
    navigation.goBack();
  };
  const button = () => (
    <AppHeaderButtons>
      <Item title="确定" onPress={confirm} />
    </AppHeaderButtons>
  );
  return <Header headerRight={button} />;
}
