import { type ColorValue, StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { StudentLessonDetail, TeacherLessonDetail } from '../../../services/timetables/CourseSearchApi';
import { courseStatusLabels } from '../../../services/timetables/CourseStatus';
import { slotText } from '../../../services/timetables/weeks';
import { theme } from '../../../ui/theme';
import { ItemModalView } from '../sheets/ItemModalView';
import { ItemView } from '../sheets/ItemView';

const NONE = '无';
const ORANGE = '#FF781B';

/** A lesson that was tapped, with what its cell knows. */
export type TappedLesson<Detail> = Detail & { day: string; groupId?: string };

interface SheetProps<Detail> {
  visible: boolean;
  data?: TappedLesson<Detail>;
  onRequestClose: () => void;
}

type Detail = Partial<TeacherLessonDetail & StudentLessonDetail>;

const Rows = ({ rows }: { rows: [string, string | undefined][] }) =>
  rows.map(([title, text]) => <ItemView key={title} title={title} desc={text || NONE} />);

const Head = ({ data, statusColor = ORANGE }: { data: TappedLesson<Detail>; statusColor?: ColorValue }) => (
  <>
    <ItemView title="排课时段" desc={slotText(data.day, data.scheduleTimes)} />
    <ItemView title="课程状态" desc={(data.status && courseStatusLabels[data.status]) || NONE} descStyle={{ color: statusColor }} />
    <Rows
      rows={[
        ['班组编号', data.sn],
        ['班组名称', data.name],
        ['课时卡名称', data.periodCardName],
        ['科目', data.subject],
      ]}
    />
  </>
);

const Foot = ({ data }: { data: Detail }) => (
  <Rows
    rows={[
      ['授课教师', data.teacherName],
      ['排课人', data.schedulePerson],
    ]}
  />
);

interface TeacherLessonDetailSheetProps extends SheetProps<TeacherLessonDetail> {
  /** The school day shows each state in its own colour. */
  statusColor?: ColorValue;
  onViewerMoreStudent: (scheduleId: string) => void;
}

/** A lesson with all of its students. */
export function TeacherLessonDetailSheet({ data, statusColor, onViewerMoreStudent, ...sheet }: TeacherLessonDetailSheetProps) {
  const names = data?.studentNames;
  return (
    <ItemModalView title="排课信息" {...sheet}>
      {data && (
        <>
          <Head data={data} statusColor={statusColor} />
          <ItemView
            title="学员姓名"
            desc={names ? `(${names.length}人)${names.join('、')}` : NONE}
            extra={
              <TouchableOpacity
                accessibilityRole="button"
                hitSlop={10}
                style={styles.more}
                onPress={() => onViewerMoreStudent(data.scheduleId)}
              >
                <Text style={styles.moreText}>详情</Text>
              </TouchableOpacity>
            }
          />
          <Foot data={data} />
        </>
      )}
    </ItemModalView>
  );
}

/** A lesson as one of its students has it. */
export const StudentLessonDetailSheet = ({ data, ...sheet }: SheetProps<StudentLessonDetail>) => (
  <ItemModalView title="排课信息" {...sheet}>
    {data && (
      <>
        <Head data={data} />
        <Rows
          rows={[
            ['学员姓名', data.studentName],
            ['学员年级', data.grade],
          ]}
        />
        <Foot data={data} />
      </>
    )}
  </ItemModalView>
);

const styles = StyleSheet.create({
  more: { paddingHorizontal: 12, borderWidth: 1, borderColor: theme.brand_primary, borderRadius: 11 },
  moreText: { fontSize: 12, lineHeight: 20, color: theme.brand_primary },
});
