import dayjs, { type ConfigType } from 'dayjs';
import type { Person } from '../controls/VkContact';
import { namesOf } from '../record/shapes';
import { ShownRow } from './ShownRow';
import { suite, type SuiteProps } from './suite';

export interface StudentLeaveValue {
  leaveStudent: Person[];
  leaveDate: ConfigType;
  leaveTimeStart: string;
  leaveTimeEnd: string;
  leaveClassName: string;
  leavePeriodCardName: string;
  leaveTeacher: Person[];
  studentManager: Person[];
  parentManager: Person[];
}

function StudentLeaveView({ initialValue: record = {} }: SuiteProps<StudentLeaveValue>) {
  const { leaveDate, leaveTimeStart, leaveTimeEnd = '' } = record;
  return (
    <>
      <ShownRow label="请假学员姓名" text={namesOf(record.leaveStudent)} />
      <ShownRow label="请假日期" text={leaveDate ? dayjs(leaveDate).format('YYYY/MM/DD') : ''} />
      <ShownRow label="请假时段" text={leaveTimeStart && `${leaveTimeStart}-${leaveTimeEnd}`} />
      <ShownRow label="请假科目" text={record.leaveClassName} />
      <ShownRow label="请假课时卡名称" text={record.leavePeriodCardName} />
      <ShownRow label="任课教师" text={namesOf(record.leaveTeacher)} />
      <ShownRow label="学员负责人" text={namesOf(record.studentManager) || '暂无'} />
      <ShownRow label="家长负责人" text={namesOf(record.parentManager) || '暂无'} />
    </>
  );
}

/** A student's leave from a lesson, as another screen has put it together. */
export const StudentLeave = suite(StudentLeaveView, () => true);
