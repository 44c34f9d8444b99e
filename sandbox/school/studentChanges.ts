import type { StuOperationAction } from '../../app/services/crm/OperationHistoryEntry';
import { StuSignedType } from '../../app/services/crm/StudentRecord';
import { BUSY_FAMILY, dayAt } from './parentRecords/history';
import { userIdOf } from './people';
import type { Student } from './students';

/** What somebody did to a student, as its history tells it. */
export interface StudentChange {
  id: string;
  studentId: string;
  action: string;
  description?: string;
  /** Old and new value of each field that changed. */
  values?: { from?: string; to?: string }[];
  createdAt: string;
  /** User id. */
  operator: string;
}

type Event = Pick<StudentChange, 'description' | 'values'> & { action: StuOperationAction; isOfSigned?: boolean };

/** From the day that a student is entered on. */
const EVENTS: Event[] = [
  { action: '入库', description: '录入学员库' },
  { action: '绑定负责人', description: '学员负责人', values: [{ to: '徐丽娜' }] },
  { action: '回访', description: '与家长通话5分20秒' },
  { action: '新签', description: '数学同步提高班', isOfSigned: true },
  {
    action: '修改学员信息',
    description: '修改了年级、学校和地址',
    values: [
      { from: '五年级', to: '六年级' },
      { to: '实验小学' },
      { from: '和平路136号院3号楼2单元', to: '朝阳区建国路88号院2号楼1单元1201' },
    ],
  },
  { action: '家长会' },
  { action: '添加标签', description: '主动' },
  { action: '修改联系人', description: '外婆', values: [{ from: '13600136000', to: '13600136888' }] },
  { action: '常规沟通', description: '最近上课很积极，作业也能按时完成，只是计算还有些粗心，和妈妈约好每天多练十分钟口算' },
  { action: '续费', description: '暑期全科衔接营', isOfSigned: true },
  { action: '更改负责人', description: '学员负责人', values: [{ from: '徐丽娜', to: '孙浩' }] },
  { action: '删除标签', description: '粗心' },
];

const COUNTS = [4, 12, 0, 1, 3];
const MANY = 500;

/** Some students have no history, others a few entries, and one more than anybody reads. */
export const createStudentChanges = (students: Student[]): StudentChange[] =>
  students.flatMap((student, place) => {
    const { id, familyId, signedStatus, owner, groupOwner } = student;
    const events = EVENTS.filter(({ isOfSigned }) => !isOfSigned || signedStatus !== StuSignedType.unContract);
    const operators = [owner, groupOwner].filter((userId) => userId !== undefined);
    const count = familyId === BUSY_FAMILY ? MANY : COUNTS[place % COUNTS.length];
    return Array.from({ length: count }, (_, index): StudentChange => {
      const { isOfSigned: _signed, ...event } = events[index % events.length];
      return {
        ...event,
        id: `change-${id}-${index + 1}`,
        studentId: id,
        createdAt: dayAt(index - count, 9 + (index % 9)),
        operator: operators[index % operators.length] ?? userIdOf(11),
      };
    });
  });
