import { StyleSheet, Text, View } from 'react-native';
import { Person } from '../../../images/orders/Person';
import { theme } from '../../../ui/theme';

interface ClassSizeTagProps {
  min: number;
  max: number;
}

/** How many learn together. */
export const ClassSizeTag = ({ min, max }: ClassSizeTagProps) => (
  <View style={styles.tag}>
    <Person size={12} />
    <Text style={styles.text}> {min === max ? min : `${min}-${max}`}人 </Text>
  </View>
);

const styles = StyleSheet.create({
  tag: { flexDirection: 'row', alignItems: 'center', flexShrink: 0 },
  text: { fontSize: 12, lineHeight: 17, color: theme.color_text_caption },
});
