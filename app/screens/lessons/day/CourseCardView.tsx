import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { statusColors } from '../../../crm/lessons/CourseStatusColors';
import type { CourseRecord } from '../../../services/timetables/CourseRecord';
import { CourseStatus, courseStatusLabels } from '../../../services/timetables/CourseStatus';
import { characters } from '../../../services/utils/characters';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';

const actions: Partial<Record<CourseStatus, { label: string; icon: IconName }>> = {
  [CourseStatus.ScheduledClass]: { label: '请假', icon: 'attendClass_leave' },
  [CourseStatus.WaitClass]: { label: '上课', icon: 'attendClass' },
  [CourseStatus.AttendingClass]: { label: '下课', icon: 'attendClass_classOver' },
  [CourseStatus.WaitEndClass]: { label: '消课', icon: 'attendClas_endClass' },
  [CourseStatus.Abnormal]: { label: '异常说明', icon: 'attendClass_error' },
};

const GAP = 12;
export const cardHeight = ({ status }: CourseRecord) => (actions[status] ? 290 : 250);

const SHOWN = 3;
const LONGEST = 10;

/** The card has room for a few characters only. */
export function studentsText(names: string[] = []) {
  if (!names.length) return '暂无';
  const shown = names.slice(0, SHOWN).map((name) => ` ${name}`);
  const text = characters(shown.join(''));
  const isLong = text.length > LONGEST;
  return `${text.slice(0, LONGEST).join('')}${isLong ? '...' : ''}(${names.length}人)`;
}

const SmallButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={8} style={styles.small} onPress={onPress}>
    <Text style={styles.smallText}>{title}</Text>
  </TouchableOpacity>
);

interface CourseCardViewProps {
  data: CourseRecord;
  goDetail: () => void;
  onStudentPress: () => void;
  onBottomPress: () => void;
  onRelationHandout: () => void;
  onModifyHandout: () => void;
  onPreviewHandout: () => void;
}

/** A lesson of the day, with what can be done with it now. */
export function CourseCardView({ data, ...on }: CourseCardViewProps) {
  const { status, scheduleHandoutDto: handout } = data;
  const action = actions[status];
  const isOnLeave = status === CourseStatus.LeaveClass;
  return (
    // An iPhone's screen reader finds no button inside another one: for it, the name opens the lesson.
    <TouchableOpacity
      accessible={false}
      activeOpacity={0.8}
      style={[styles.card, { height: cardHeight(data) - GAP }]}
      onPress={on.goDetail}
    >
      <View style={styles.body}>
        <View style={styles.line}>
          <Text style={styles.time}>
            {data.startTime}-{data.endTime}
          </Text>
          <Text style={{ fontSize: 14, color: statusColors(status).color }}>{courseStatusLabels[status]}</Text>
        </View>
        <Text accessibilityRole="button" numberOfLines={1} style={styles.name} onPress={on.goDetail}>
          {data.studentGroupName}
        </Text>
        <TouchableOpacity accessibilityRole="button" hitSlop={LINE} style={styles.students} onPress={on.onStudentPress}>
          <Text numberOfLines={1} style={styles.text}>
            学员：<Text style={styles.link}>{studentsText(data.studentNames)}</Text>
          </Text>
        </TouchableOpacity>
        <Text style={styles.text}>班组编号：{data.studentGroupSn}</Text>
        <Text numberOfLines={1} style={styles.text}>
          课时卡名称：{data.configPeriodCardBaseName}
        </Text>
        <View style={styles.people}>
          <Text numberOfLines={1} style={[styles.text, styles.subject]}>
            科目：{data.subject}
          </Text>
          <Text numberOfLines={1} style={[styles.text, styles.long]}>
            教师：{data.teacher || '暂无'}
          </Text>
        </View>
        <View style={styles.line}>
          {handout ? (
            <TouchableOpacity accessibilityRole="button" hitSlop={LINE} style={styles.handout} onPress={on.onPreviewHandout}>
              <Text style={styles.text}>讲义: </Text>
              <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.link, styles.long]}>
                {handout.name}
              </Text>
            </TouchableOpacity>
          ) : (
            <Text style={styles.text}>讲义：暂无</Text>
          )}
          {!isOnLeave &&
            (handout ? (
              <SmallButton title="更换讲义" onPress={on.onModifyHandout} />
            ) : (
              <SmallButton title="关联讲义" onPress={on.onRelationHandout} />
            ))}
        </View>
      </View>
      {action && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${action.label} ${data.studentGroupName}`}
          style={styles.foot}
          onPress={on.onBottomPress}
        >
          <Icon name={action.icon} size={18} />
          <Text style={styles.action}>{action.label}</Text>
        </TouchableOpacity>
      )}
    </TouchableOpacity>
  );
}

const LINE = { top: 4, bottom: 4 };

const styles = StyleSheet.create({
  card: { marginHorizontal: theme.h_spacing_lg, borderRadius: 10, backgroundColor: theme.fill_base },
  body: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: theme.h_spacing_lg, paddingVertical: 6 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10, minHeight: 26 },
  time: { flex: 1, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  name: { fontSize: 16, lineHeight: 22, color: theme.color_text_base },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_paragraph },
  link: { fontSize: 14, lineHeight: 20, color: theme.color_link },
  students: { alignSelf: 'flex-start' },
  people: { flexDirection: 'row', gap: 20 },
  subject: { maxWidth: 100 },
  handout: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  long: { flexShrink: 1 },
  small: {
    paddingHorizontal: 10,
    height: 26,
    justifyContent: 'center',
    borderRadius: 13,
    borderWidth: 1,
    borderColor: theme.brand_primary,
  },
  smallText: { fontSize: 12, color: theme.brand_primary },
  foot: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  action: { fontSize: 15, color: theme.color_text_base },
});
