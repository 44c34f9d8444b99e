import { StyleSheet, View } from 'react-native';
import { BLUE_GRADIENT, LGButton } from '../../../ui/views/LGButton';

/** Below a list of scores. */
export const AddScoreFooter = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.footer}>
    <LGButton colors={BLUE_GRADIENT} style={styles.add} onPress={onPress}>
      +添加成绩
    </LGButton>
  </View>
);

const styles = StyleSheet.create({
  footer: { alignItems: 'center', paddingTop: 10, paddingBottom: 10 + FooterHeight },
  add: { width: 308 },
});
