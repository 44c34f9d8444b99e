import { StyleSheet, View } from 'react-native';
import { theme } from '../theme';
import { BLUE_GRADIENT, LGButton } from './LGButton';

interface AddButtonViewProps {
  buttonValue: string;
  onClickHandle: () => void;
  backgroundColor?: string;
}

/** The bar under a list, with the button that adds to it. */
export const AddButtonView = ({ buttonValue, onClickHandle, backgroundColor = theme.fill_base }: AddButtonViewProps) => (
  <View style={[styles.bar, { backgroundColor }]}>
    <LGButton colors={BLUE_GRADIENT} onPress={onClickHandle}>
      {buttonValue}
    </LGButton>
  </View>
);

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 15, paddingTop: 5, paddingBottom: 5 + FooterHeight },
});
