import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { theme } from '../theme';
import { AvatarView } from '../views/AvatarView';
import { SvgView } from '../views/SvgView';

interface CheckItemProps {
  data: { name: string; avatar?: string; phone?: string };
  isChecked: boolean;
  /** Several can be chosen. */
  multiple?: boolean;
  /** No line under the row. */
  isLast?: boolean;
  onPress: () => void;
}

export const CHECK_ITEM_HEIGHT = 60;

/** A person to choose, with their number. */
export function CheckItem({ data: { name, avatar, phone }, isChecked, multiple, isLast, onPress }: CheckItemProps) {
  return (
    <TouchableOpacity
      accessibilityRole={multiple ? 'checkbox' : 'radio'}
      aria-checked={isChecked}
      accessibilityLabel={name}
      activeOpacity={0.5}
      style={styles.row}
      onPress={onPress}
    >
      <SvgView checked={isChecked} name={[multiple ? 'tongguo' : 'danxuanxuanzhong', 'weixuanzhong']} />
      <AvatarView uri={avatar} name={name} size={35} />
      <View style={[styles.line, isLast && styles.last]}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.phone}>{phone}</Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.h_spacing_lg, paddingLeft: 15, backgroundColor: theme.fill_base },
  line: {
    flex: 1,
    height: CHECK_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D8D8D8',
  },
  last: { borderBottomWidth: 0 },
  name: { flexShrink: 1, fontSize: 16, color: theme.color_text_base },
  phone: { fontSize: 15, color: theme.color_text_paragraph },
});
