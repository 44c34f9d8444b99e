import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { ImageDefaultType, ImageView } from '../../../ui/views/ImageView';
import type { GroupStudent } from '../scheduling/api';
import { SchedulingState } from '../scheduling/SchedulingState';
import { dutyPersons, dutyText } from './dutyPersons';

export const CARD_HEIGHT = 203;

const Fact = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <View style={styles.line}>
    <Icon name={icon} size={14} />
    <Text numberOfLines={1} style={styles.text}>
      {children}
    </Text>
  </View>
);

/** A student of a class group, with the hours that can still be planned. */
export function GroupStudentCard({ student }: { student: GroupStudent }) {
  const { studentId, studentName, gender, gradeName, schoolName, periodCardName, enableScheduling, residueSchedulePeriod = 0 } = student;
  const persons = dutyPersons(student.duties);
  const openDuties = () => navigate('HelpStuGroupDetailScreen', { studentId });
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.text}>
          课时卡名称: {periodCardName}
        </Text>
        <SchedulingState isOpen={!!enableScheduling} />
      </View>
      <View style={styles.facts}>
        <View style={styles.line}>
          <ImageView source={{ uri: '' }} defaultSource={ImageDefaultType.DefaultStuUrl} style={styles.avatar} />
          <Text numberOfLines={1} style={styles.name}>
            {studentName}
          </Text>
          <Icon name={gender === 0 ? 'studentGirl' : 'studentBoy'} size={15} />
        </View>
        <TouchableOpacity accessibilityRole="button" disabled={!persons.length} hitSlop={LINE} onPress={openDuties}>
          <Fact icon="studentCardTeachers">
            助学团成员：<Text style={persons.length > 0 && styles.link}>{dutyText(persons)}</Text>
          </Fact>
        </TouchableOpacity>
        <Fact icon="studentCardGrade">年级：{gradeName}</Fact>
        <Fact icon="studentCardSchool">学校：{schoolName || '暂无'}</Fact>
        <Fact icon="studentCardTime">剩余可排课时: {residueSchedulePeriod}课时</Fact>
      </View>
    </View>
  );
}

const LINE = { top: 4, bottom: 4 };

const styles = StyleSheet.create({
  card: { height: CARD_HEIGHT - 13, marginHorizontal: 15, borderRadius: 10, backgroundColor: theme.fill_base },
  head: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  facts: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: theme.h_spacing_lg },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  avatar: { width: 22, height: 22, borderRadius: 11 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  text: { flexShrink: 1, fontSize: 14, color: theme.color_text_paragraph },
  link: { color: theme.color_link },
});
