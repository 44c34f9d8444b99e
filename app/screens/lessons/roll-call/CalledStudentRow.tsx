import { observer } from 'mobx-react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { PersonGender } from '../../../services/timetables/RollCall';
import { Icon } from '../../../ui/icons';
import { CheckMark } from '../../../ui/rows/CheckMark';
import { theme } from '../../../ui/theme';
import type { CalledStudent, ClassStudentDetailStore } from './ClassStudentDetailStore';
import { SignInStatusColor, SignInStatusLabel } from './signInStatus';

export const ROW_HEIGHT = 100;

const Tick = observer(({ row, store }: CalledStudentRowProps) => {
  if (!store.isEditable) return null;
  const isTicked = store.selection.has(row);
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isTicked}
      accessibilityLabel={row.studentName}
      style={styles.tick}
      onPress={() => store.selection.toggle(row)}
    >
      <CheckMark state={isTicked ? 'all' : ''} />
    </TouchableOpacity>
  );
});

interface CalledStudentRowProps {
  row: CalledStudent;
  store: ClassStudentDetailStore;
}

/** A child of a lesson, and whether they are there. Ticking the row draws only the tick anew. */
export const CalledStudentRow = ({ row, store }: CalledStudentRowProps) => (
  // An iPhone's screen reader finds no tick box inside a button: for it, the name opens the child.
  <TouchableOpacity accessible={false} activeOpacity={0.7} style={styles.card} onPress={() => store.onCardListen(row)}>
    <Tick row={row} store={store} />
    <Image source={require('../../../images/stu_default_avartar.png')} style={styles.avatar} />
    <View style={styles.facts}>
      <View style={styles.line}>
        <Text accessibilityRole="button" numberOfLines={1} style={styles.name} onPress={() => store.onCardListen(row)}>
          {row.studentName}
        </Text>
        <Icon name={row.gender === PersonGender.GIRL ? 'studentGirl' : 'studentBoy'} size={15} />
        <Text style={[styles.status, { color: SignInStatusColor[row.signInStatus] }]}>{SignInStatusLabel[row.signInStatus]}</Text>
      </View>
      <Text style={styles.text}>学员编号：{row.studentSn}</Text>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.text}>
          年级：{row.grade}
        </Text>
        <Text style={[styles.text, styles.hours]}>剩余有效课时：{row.residueValidPeriod ?? 0}课时</Text>
      </View>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: {
    height: ROW_HEIGHT - 10,
    marginHorizontal: theme.h_spacing_lg,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: 8,
    backgroundColor: theme.fill_base,
  },
  tick: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 10, marginHorizontal: -10 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  facts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, color: theme.color_text_base },
  status: { marginLeft: 'auto', fontSize: 14 },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: theme.color_text_caption },
  hours: { flexShrink: 0, flexGrow: 1, textAlign: 'right' },
});
