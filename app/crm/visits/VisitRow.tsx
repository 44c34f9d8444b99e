import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { navigate } from '../../navigation/NavigationService';
import { type ParentVisitRecord, visitStatusNames } from '../../services/visits/VisitRecord';
import { isTimeNull } from '../../ui/details/formatters';
import { Icon } from '../../ui/icons';
import { theme } from '../../ui/theme';

export const visitTime = (time?: string) => isTimeNull(time, '无');

interface VisitFrameProps {
  visit: ParentVisitRecord;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Further lines below the time of the appointment. */
  children: ReactNode;
}

/** A row with a visit or an appointment: its time and its state. */
export const VisitFrame = ({ visit, onPress, style, children }: VisitFrameProps) => (
  <Pressable accessibilityRole="button" style={[visitStyles.row, style]} onPress={onPress}>
    <View style={visitStyles.head}>
      <Icon name="parent_detail_record_icon" size={16} />
      <Text style={visitStyles.time}>预约时间:{visitTime(visit.promiseDateTime)}</Text>
      <Text style={visitStyles.status}>{visitStatusNames[visit.status!]}</Text>
    </View>
    {children}
  </Pressable>
);

interface VisitRowProps {
  visit: ParentVisitRecord;
  style?: StyleProp<ViewStyle>;
}

export const VisitRow = ({ visit, style }: VisitRowProps) => (
  <VisitFrame visit={visit} style={style} onPress={() => navigate('ParentVisitDetailScreen', { data: visit })}>
    <Text numberOfLines={1} style={visitStyles.detail}>
      接待人:{visit.receptionist}
    </Text>
    <Text style={visitStyles.faint}>到访时间:{visitTime(visit.arrivedDateTime)}</Text>
  </VisitFrame>
);

export const visitStyles = StyleSheet.create({
  row: { justifyContent: 'center', gap: 4, paddingHorizontal: theme.h_spacing_lg, paddingVertical: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  time: { flex: 1, fontSize: 14, color: theme.color_text_base },
  status: { fontSize: 13, color: '#FF781B' },
  detail: { fontSize: 12, color: theme.color_text_paragraph },
  faint: { fontSize: 12, color: theme.color_text_caption },
});
