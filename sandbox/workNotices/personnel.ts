import dayjs from 'dayjs';
import { MessageCategoryType, MessageWorkType } from '../../app/im/syncTypes';
import { FunctionIds } from '../../app/screens/workbench/notices/FunctionIds';
import { PersonnelStatus } from '../../app/services/personnel/PersonnelStatus';
import type { Candidate, School } from '../school';
import type { Approval } from '../school/approvals';
import { campusOf, heardIn } from '../school/membership';
import { entriesOf } from '../school/personnel/backlog';
import type { World } from '../world';
import { type WorkNotice, workNotices } from '.';
import type { DatedNotice } from './approvals';

const DAY = 24 * 60 * 60 * 1000;

const common = {
  workType: MessageWorkType.CHECK_DETAIL,
  category: MessageCategoryType.PERSONNEL_SERVICE,
  icon: 'staff',
};

const kinds = {
  [PersonnelStatus.induction]: { functionId: FunctionIds.STAFF_ENROLLMENT_TO_CONFIRM, title: '员工入职待确认' },
  [PersonnelStatus.departure]: { functionId: FunctionIds.STAFF_RESIGNATION_TO_CONFIRM, title: '员工离职待确认' },
};

/** The administrators who work in a campus hear of each day there that has to be confirmed. */
export const noticesOfBacklog = (school: School, approval: Approval): DatedNotice[] =>
  entriesOf(school, approval).flatMap(({ id, type, userId, date }) => {
    const { orgId } = school.positions.find(
      (position) => position.userId === userId && position.orgId.startsWith(`${approval.tenantId}-`),
    )!;
    const campus = campusOf(school, orgId);
    const { name } = school.people.find((person) => person.userId === userId)!;
    const managers = new Set(
      school.positions
        .filter((position) => position.isAdmin && position.onJob && campusOf(school, position.orgId) === campus)
        .map((position) => position.userId),
    );
    return [...managers].map((to) => ({
      id: `backlog-${id}-${to}`,
      at: Date.parse(String(approval.createdAt)) + DAY,
      notice: {
        ...common,
        ...kinds[type],
        to,
        orgId: campus.id,
        functionName: '人事待办',
        alert: [`姓名：${name}`, `预计日期：${dayjs(date).format('YYYY/MM/DD')}`],
      },
    }));
  });

function noticeOfAnswer(school: School, { inviter, orgId, name, phone, state }: Candidate): WorkNotice {
  const isAgreed = state === 'agreed';
  const userId = school.people.find((person) => person.phone === phone)!.userId;
  return {
    ...common,
    to: inviter,
    orgId: heardIn(school, inviter, orgId),
    functionName: '人员管理',
    functionId: isAgreed ? FunctionIds.MEMBER_AGREE : FunctionIds.MEMBER_REFUSED,
    title: isAgreed ? '成员已接受邀请' : '成员已拒绝邀请',
    alert: [`姓名：${name}`],
    functionParam: isAgreed ? { id: userId } : {},
  };
}

/** The person who has invited somebody hears the answer. */
export const tellOfAnswer = (world: World, candidate: Candidate) => workNotices(world).tell(noticeOfAnswer(world.school, candidate));

export const noticesOfPersonnel = (school: School): DatedNotice[] => [
  ...school.approvals.flatMap((approval) => noticesOfBacklog(school, approval)),
  ...school.candidates
    .filter(({ state }) => state === 'refused')
    .map((candidate, index) => ({
      id: `answer-${candidate.id}`,
      at: Date.now() - (index + 2) * DAY,
      notice: noticeOfAnswer(school, candidate),
    })),
];
