import type { AuditCounts, AuditListFilter, AuditListItem } from '../../../app/services/approvals/AuditApi';
import type { Time } from '../../../app/services/approvals/AuditDetailInterFace';
import { isBetween } from '../../../app/services/utils/days';
import type { Approval } from '../../school/approvals';
import { type Call, type Endpoints, pageOf } from '../endpoint';

/** What a list tells of an approval beside its name and state. */
interface Entry {
  own: Partial<AuditListItem>;
  /** The list begins with the latest. */
  time: Time;
  /** When it was decided, copied or shared. */
  claimTime?: Time;
  /** The name by which the search finds the approval. */
  person?: string;
}

type Kind = (approval: Approval, userId: string) => Entry[];

const tasksOf = ({ flowTaskList = [] }: Approval) => flowTaskList;
const decisionsOf = (approval: Approval) => tasksOf(approval).flatMap(({ candidateList = [] }) => candidateList);

const waiting: Kind = (approval, userId) => {
  const { status, createdAt, startUserName } = approval;
  const isAsked = tasksOf(approval).some(
    (task) => task.status === 'pending' && task.candidateList?.some((person) => person.userId === userId && person.status === 'approving'),
  );
  if (status !== 'pending' || !isAsked) return [];
  return [{ own: { initiator: startUserName, dateTime: createdAt }, time: createdAt, person: startUserName }];
};

const decided: Kind = (approval, userId) => {
  const { startUserName } = approval;
  const claimTime = decisionsOf(approval).findLast((person) => person.userId === userId && person.claimTime)?.claimTime;
  if (!claimTime) return [];
  return [{ own: { initiator: startUserName, claimEndTime: claimTime }, time: claimTime, claimTime, person: startUserName }];
};

const started: Kind = (approval, userId) => {
  const { procId, startUserId, startUserName, createdAt } = approval;
  if (!procId || startUserId !== userId) return [];
  const claimTime = decisionsOf(approval).findLast((person) => person.claimTime)?.claimTime;
  return [{ own: { initiator: startUserName, startTime: createdAt }, time: createdAt, claimTime }];
};

const copied: Kind = (approval, userId) => {
  const { startUserName: initiator, readBy } = approval;
  const copy = tasksOf(approval).find(
    ({ taskType, status, candidateList }) =>
      taskType === 'copy' && status === 'approved' && candidateList?.some((person) => person.userId === userId),
  );
  if (!copy) return [];
  const claimTime = copy.claimTime!;
  return [
    { own: { initiator, copyOrShareTime: claimTime, isRead: readBy.includes(userId) }, time: claimTime, claimTime, person: initiator },
  ];
};

const shared: Kind = (approval, userId) => {
  const sharers = decisionsOf(approval).filter(({ sharePersonList }) => sharePersonList?.some((person) => person.userId === userId));
  const isRead = approval.readBy.includes(userId);
  return sharers.map(({ claimTime = '', userName: shareUserName }) => ({
    own: { shareUserName, copyOrShareTime: claimTime, isRead },
    time: claimTime,
    claimTime,
    person: shareUserName,
  }));
};

/** The approvals of the caller's current institution. */
const entriesOf = ({ world, tenantId, user }: Call, kind: Kind) =>
  world.school.approvals
    .filter((approval) => !tenantId || approval.tenantId === tenantId)
    .flatMap((approval) => kind(approval, user.userId).map((entry) => ({ approval, ...entry })));

const stamp = (time: Time) => new Date(time).getTime();

const list = (kind: Kind) => (call: Call<AuditListFilter & { page: number; size: number }>) => {
  const { name = '', status, startTime, endTime, claimStartTime, claimEndTime } = call.body;
  const isClaimAsked = !!(claimStartTime || claimEndTime);
  const found = entriesOf(call, kind).filter(
    ({ approval, person, claimTime }) =>
      (!status || approval.status === status) &&
      (approval.name.includes(name) || person?.includes(name)) &&
      isBetween(approval.createdAt, startTime, endTime) &&
      (!isClaimAsked || (claimTime && isBetween(claimTime, claimStartTime, claimEndTime))),
  );
  const rows = found
    .sort((one, other) => stamp(other.time) - stamp(one.time))
    .map(({ approval: { formId, ...approval }, own }): AuditListItem => ({ formId, name: approval.name, status: approval.status, ...own }));
  return pageOf(rows, call.body);
};

/** What people have asked for, as each of them sees it. */
export const approvalLists: Endpoints = {
  'GET api-hz/flow/approve/Vague/count'(call): AuditCounts {
    const unread = (kind: Kind) => entriesOf(call, kind).filter(({ own }) => !own.isRead).length;
    return { approvingCount: entriesOf(call, waiting).length, carbonCount: unread(copied), shareCount: unread(shared) };
  },
  'POST api-hz/operate/user/approving': list(waiting),
  'POST api-hz/operate/user/approved': list(decided),
  'POST api-hz/operate/user/getInitiateProcess': list(started),
  'POST api-hz/operate/user/copy': list(copied),
  'POST api-hz/operate/user/share': list(shared),
};
