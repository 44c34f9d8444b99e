import { CourseStatus } from '../../services/timetables/CourseStatus';

interface StatusColors {
  color: string;
  backgroundColor: string;
}

const open = { color: '#FF781B', backgroundColor: '#FFE8D8' };
const unpaid = { color: '#677BF6', backgroundColor: '#DBE0FF' };
const paid = { color: '#5FC329', backgroundColor: '#E6F3DA' };

const colors: Record<CourseStatus, StatusColors> = {
  [CourseStatus.ScheduledClass]: { color: '#F5A623', backgroundColor: '#FFF7D1' },
  [CourseStatus.WaitClass]: open,
  [CourseStatus.AttendingClass]: open,
  [CourseStatus.WaitEndClass]: open,
  [CourseStatus.Abnormal]: { color: '#FF3F56', backgroundColor: '#FFD8DD' },
  [CourseStatus.AbnormalWaitEndClassLongTime]: unpaid,
  [CourseStatus.AbnormalWaitEndClass]: unpaid,
  [CourseStatus.LeaveClass]: unpaid,
  [CourseStatus.EndedClass]: paid,
  [CourseStatus.AbnormalEndedClass]: paid,
};

export const statusColors = (status?: CourseStatus): StatusColors =>
  (status && colors[status]) || { color: '#262626', backgroundColor: '#E6F3DA' };
