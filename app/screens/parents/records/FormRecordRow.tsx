import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import { FormDetailNavigateType } from '../../../services/approvals/AuditDetailInterFace';
import type { FormRecord } from '../../../services/approvals/FormApi';
import { characters } from '../../../services/utils/characters';
import { isTimeNull } from '../../../ui/details/formatters';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';

const LONGEST_NAME = 10;

const shortened = (name = '') => {
  const letters = characters(name);
  return letters.length > LONGEST_NAME ? `${letters.slice(0, LONGEST_NAME).join('')}...` : name;
};

/** A form that was filled in about somebody; it opens to be read. */
export function FormRecordRow({ record, style }: { record: FormRecord; style?: StyleProp<ViewStyle> }) {
  const { formId, name, userName, createdAt } = record;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.row, style]}
      onPress={() => navigate('AuditDetailScreen', { formId, type: FormDetailNavigateType.RECORD, pageTitle: name })}
    >
      <View style={styles.line}>
        <Icon name="parent_record" size={16} />
        <Text style={styles.name}>{shortened(name)}</Text>
      </View>
      <View style={styles.line}>
        <Text numberOfLines={1} style={[styles.detail, styles.operator]}>
          操作人:{userName}
        </Text>
        <Text style={styles.detail}>{isTimeNull(createdAt, '')}</Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', gap: 6, paddingHorizontal: theme.h_spacing_lg, paddingVertical: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { fontSize: 15, color: theme.color_text_base },
  operator: { flex: 1 },
  detail: { fontSize: 12, color: theme.color_text_caption },
});
