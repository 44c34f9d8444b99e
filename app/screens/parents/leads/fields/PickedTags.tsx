import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { TagChip } from '../../../../ui/filter/TagChip';
import { Icon } from '../../../../ui/icons';
import { theme } from '../../../../ui/theme';

interface PickedTagsProps {
  title: string;
  tags: { name: string; color: string; backgroundColor: string }[];
  onEdit: () => void;
}

/** Tags in a form, with the button that opens their editor. */
export const PickedTags = ({ title, tags, onEdit }: PickedTagsProps) => (
  <View style={styles.block}>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.tags}>
      {tags.map(({ name, color, backgroundColor }, index) => (
        <TagChip key={index} title={name} textColor={color} backgroundColor={backgroundColor} style={styles.tag} />
      ))}
      <TouchableOpacity accessibilityRole="button" accessibilityLabel={`编辑${title}`} hitSlop={10} onPress={onEdit}>
        <Icon name="jia" size={20} color="#D3D3D3" />
      </TouchableOpacity>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 12, padding: theme.h_spacing_lg },
  title: { fontSize: 17, color: '#090909' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  tag: { height: 20, borderRadius: 10, maxWidth: '100%' },
});
