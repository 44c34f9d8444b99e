import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { studentSummary } from '../../../services/timetables/groupNames';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import type { ClassGroupRecord } from './api';
import { SchedulingState } from './SchedulingState';
import { teacherSummary } from './teacherSummary';

export const CARD_HEIGHT = 258;

const validity = ({ scheduleDateStart: start, scheduleDateEnd: end }: ClassGroupRecord) =>
  start && end ? `${dayjs(start).format('YYYY/MM/DD')}-${dayjs(end).format('YYYY/MM/DD')}` : '- -';

const Line = ({ children }: { children: ReactNode }) => (
  <Text numberOfLines={1} style={styles.text}>
    {children}
  </Text>
);

interface ClassGroupCardProps {
  data: ClassGroupRecord;
  onStudentPress: () => void;
  onBottomPress: () => void;
}

/** A class group in the list from which lessons are planned. */
export const ClassGroupCard = ({ data, onStudentPress, onBottomPress }: ClassGroupCardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Line>班组编号： {data.sn}</Line>
      <SchedulingState isOpen={!!data.enableScheduling} />
    </View>
    <View style={styles.body}>
      <View style={styles.line}>
        <Icon name="studentCardTeachers" size={16} />
        <Text numberOfLines={1} style={styles.name}>
          {data.name}
        </Text>
      </View>
      <TouchableOpacity accessibilityRole="button" hitSlop={LINE} onPress={onStudentPress}>
        <Line>
          学员：<Text style={styles.link}>{studentSummary(data.studentNames)}</Text>
        </Line>
      </TouchableOpacity>
      <Line>课时卡名称：{data.periodCardName}</Line>
      <View style={styles.line}>
        <Icon name="librarySubject" size={14} />
        <Line>科目：{data.subject}</Line>
        <View style={styles.gap} />
        <Icon name="studentCardCharge" size={14} />
        <Line>教师：{teacherSummary(data.teachers)}</Line>
      </View>
      <Line>剩余可排课时：{data.residueSchedulePeriod ?? 0}课时</Line>
      <Line>排课有效期：{validity(data)}</Line>
    </View>
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={`排课 ${data.name}`} style={styles.foot} onPress={onBottomPress}>
      <Icon name="rili1" size={16} />
      <Text style={styles.link}>排课</Text>
    </TouchableOpacity>
  </View>
);

const LINE = { top: 4, bottom: 4 };
const border = { borderColor: theme.border_color_base };

const styles = StyleSheet.create({
  card: { height: CARD_HEIGHT - 13, marginHorizontal: theme.h_spacing_lg, borderRadius: 10, backgroundColor: theme.fill_base },
  head: {
    ...border,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  body: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: theme.h_spacing_lg },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  gap: { width: 16 },
  name: { flex: 1, fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  text: { flexShrink: 1, fontSize: 14, color: theme.color_text_paragraph },
  link: { fontSize: 14, color: theme.color_link },
  foot: {
    ...border,
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});
