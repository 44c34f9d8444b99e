import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';

interface ChosenTeachersProps {
  teachers: { userId: string; name: string }[];
  onAdd: () => void;
  onDelete: (index: number) => void;
}

/** The teachers whose lessons are looked for. */
export const ChosenTeachers = ({ teachers, onAdd, onDelete }: ChosenTeachersProps) => (
  <View style={styles.group}>
    <View style={styles.head}>
      <Text style={styles.title}>选择教师</Text>
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="选择教师" hitSlop={12} onPress={onAdd}>
        <Icon name="jia" size={22} />
      </TouchableOpacity>
    </View>
    {teachers.length > 0 && (
      <View style={styles.chips}>
        {teachers.map(({ userId, name }, index) => (
          <View key={userId} style={styles.chip}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <TouchableOpacity accessibilityRole="button" accessibilityLabel={`删除${name}`} hitSlop={8} onPress={() => onDelete(index)}>
              <Icon name="cuo" size={16} />
            </TouchableOpacity>
          </View>
        ))}
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  group: {
    padding: theme.h_spacing_lg,
    gap: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: theme.font_size_subhead, color: theme.color_text_paragraph },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    maxWidth: '100%',
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: '#DBF2FF',
  },
  name: { flexShrink: 1, fontSize: 13, color: theme.brand_primary },
});
