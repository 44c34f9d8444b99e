import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ExceptionRecordRow } from '../../../services/timetables/CourseApi';
import { theme } from '../../../ui/theme';

export const ROW_HEIGHT = 65;

/** A lesson that did not go as planned. */
export const AbnormalRecordRow = ({ record, onPress }: { record: ExceptionRecordRow; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.name}>
        {record.studentGroupName}
      </Text>
      <Text style={styles.text}>{dayjs(record.createdAt).format('YYYY/MM/DD')}</Text>
    </View>
    <View style={styles.line}>
      <Text style={styles.text}>提交人：{record.createdBy}</Text>
      {!!record.outTime && <Text style={styles.late}>超时未消课</Text>}
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    justifyContent: 'space-evenly',
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  name: { flex: 1, fontSize: 15, color: theme.color_text_base },
  text: { fontSize: 13, color: theme.color_text_caption },
  late: { fontSize: 13, color: '#FD4056' },
});
