import { observer } from 'mobx-react';
import { navigate } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { studentSummary } from '../../../services/timetables/groupNames';
import { slotText, weekdayOf } from '../../../services/timetables/weeks';
import { tryOrAlert } from '../../../ui/dialogs/tryOrAlert';
import { theme } from '../../../ui/theme';
import { ItemModalView } from '../sheets/ItemModalView';
import { ItemView } from '../sheets/ItemView';
import { SheetActions } from '../sheets/SheetActions';
import { type ScheduleDetailRecord, TimetableScheduleApi } from './api';

/** The slots of a lesson, as they stand in its sheet and in the question before they are deleted. */
export const lessonTimes = ({ date, scheduleTimes }: ScheduleDetailRecord) =>
  scheduleTimes?.length ? slotText(weekdayOf(date), scheduleTimes) : '暂无';

interface ScheduleInfoSheetProps {
  visible: boolean;
  data?: ScheduleDetailRecord;
  onClose: () => void;
}

/** A lesson that was planned, and what can be done with it. */
export const ScheduleInfoSheet = observer(({ visible, data, onClose }: ScheduleInfoSheetProps) => {
  if (!data) return null;
  const { scheduleId, teacherId, date, visibleDelBtn, visibleBtn } = data;
  const deleteLesson = async () => {
    const outcome = await tryOrAlert('删除中...', () => TimetableScheduleApi.deleteSchedule(scheduleId));
    // Also after a refusal: a colleague may have deleted it.
    emitAppEvent('RefreshScheduleData');
    if (outcome !== 'refused') onClose();
  };
  const goOn = (open: () => void) => () => {
    onClose();
    open();
  };
  const actions = [
    ...(visibleDelBtn
      ? [
          { title: '删除', color: theme.brand_error, onPress: deleteLesson },
          { title: '批量删除', color: theme.brand_error, onPress: goOn(() => navigate('BatchDeleteClassScreen', { schedule: data })) },
        ]
      : []),
    ...(visibleBtn
      ? [
          {
            title: '批量排课',
            color: '#5FC329',
            onPress: goOn(() => navigate('BatchScheduleClassScreen', { scheduleId, teacherId, date })),
          },
        ]
      : []),
  ];
  const rows = [
    ['排课时段', lessonTimes(data)],
    ['班组名称', data.name],
    ['班组编号', data.sn],
    ['课时卡名称', data.periodCardName],
    ['学员', studentSummary(data.studentNames).trim()],
    ['科目', data.subject],
    ['教师', data.teacherName],
    ['排课人', data.schedulePerson],
  ];
  return (
    <ItemModalView title="排课信息" visible={visible} onRequestClose={onClose} footer={<SheetActions actions={actions} />}>
      {rows.map(([title, text]) => (
        <ItemView key={title} title={title} colon="：" desc={text} />
      ))}
    </ItemModalView>
  );
});
