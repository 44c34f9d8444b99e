import { StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { CheckMark } from '../../../ui/rows/CheckMark';
import { theme } from '../../../ui/theme';

interface TickRowProps {
  name: string;
  isChecked: boolean;
  onPress: () => void;
}

export const TickRow = ({ name, isChecked, onPress }: TickRowProps) => (
  <TouchableHighlight
    accessibilityRole="checkbox"
    aria-checked={isChecked}
    accessibilityLabel={name}
    underlayColor={theme.fill_tap}
    onPress={onPress}
  >
    <View style={styles.row}>
      <CheckMark state={isChecked ? 'all' : ''} />
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </View>
    </View>
  </TouchableHighlight>
);

const styles = StyleSheet.create({
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_lg,
    paddingLeft: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
  },
  line: {
    flex: 1,
    height: '100%',
    justifyContent: 'center',
    paddingRight: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  name: { fontSize: 16, color: theme.color_text_base },
});
