import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { callVisitor } from '../../../crm/visits/callVisitor';
import type { ParentVisitRecord } from '../../../services/visits/VisitRecord';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';

/** The parent's number; a tap offers the ways to dial it. */
export const PhoneToCall = ({ visit }: { visit: Partial<ParentVisitRecord> }) =>
  visit.phone ? (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`呼叫${visit.phone}`}
      hitSlop={10}
      style={styles.phone}
      onPress={() => callVisitor(visit)}
    >
      <Text style={styles.number}>{visit.phone}</Text>
      <Icon name="dianhua" size={15} />
    </TouchableOpacity>
  ) : (
    <Text />
  );

const styles = StyleSheet.create({
  phone: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  number: { fontSize: theme.font_size_subhead, lineHeight: 22, color: theme.brand_primary },
});
