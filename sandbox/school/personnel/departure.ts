import type { School } from '..';
import { organisationsOf, titlesOf } from '../membership';
import { fileOf, type FormerEmployee } from '.';

const positionsIn = (school: School, tenantId: string, userId: string) => {
  const own = new Set(school.organisations.filter((org) => org.tenantId === tenantId).map(({ id }) => id));
  return school.positions.filter((position) => position.userId === userId && own.has(position.orgId));
};

/** Only those who win parents for the school have an outbound number, and only in the first institution. */
export const holdsNumber = (school: School, tenantId: string, userId: string) =>
  tenantId === 't1' &&
  !school.personnel.withoutNumber.has(userId) &&
  titlesOf(positionsIn(school, tenantId, userId)).some((title) => /顾问|主管|校长/.test(title));

type Question = (school: School, tenantId: string, userId: string) => boolean;

const isOf = (school: School, tenantId: string) => {
  const own = new Set(school.organisations.filter((org) => org.tenantId === tenantId).map(({ id }) => id));
  return ({ orgId }: { orgId: string }) => own.has(orgId);
};

/** What somebody has to hand over before they leave an institution. */
export const duties = {
  admin: (school, tenantId, userId) =>
    school.institutions.find(({ id }) => id === tenantId)!.mainAdmin === userId ||
    positionsIn(school, tenantId, userId).some(({ isAdmin }) => isAdmin),
  approval: ({ approvals }, tenantId, userId) =>
    approvals.some(
      (approval) =>
        approval.tenantId === tenantId &&
        approval.status === 'pending' &&
        approval.flowTaskList?.some(
          ({ status, candidateList }) =>
            status === 'pending' && candidateList?.some((person) => person.userId === userId && person.status === 'approving'),
        ),
    ),
  family: (school, tenantId, userId) =>
    school.families.filter(isOf(school, tenantId)).some(({ owner, sharers }) => owner === userId || sharers.includes(userId)),
  student: (school, tenantId, userId) => school.students.filter(isOf(school, tenantId)).some(({ owner }) => owner === userId),
  course: () => false,
  teacher: (school, tenantId, userId) => school.students.filter(isOf(school, tenantId)).some(({ teachers }) => teachers.includes(userId)),
  number: holdsNumber,
} satisfies Record<string, Question>;

/** Takes somebody out of an institution. Returns the ids of the organisations that they belonged to. */
export function leave(school: School, tenantId: string, userId: string, reason?: string) {
  const { personnel, people, institutions } = school;
  const left = organisationsOf(school, userId).filter((org) => org.tenantId === tenantId);
  const gone = positionsIn(school, tenantId, userId);
  const { names } = institutions.find(({ id }) => id === tenantId)!;
  const { name, phone } = people.find((person) => person.userId === userId)!;
  const file: FormerEmployee = {
    ...fileOf(school, tenantId, userId),
    name: names[userId] ?? name,
    phone,
    orgNames: left.map((org) => org.name),
    reason,
  };
  personnel.files.delete(`${tenantId} ${userId}`);
  personnel.former.push(file);
  delete names[userId];
  school.positions = school.positions.filter((position) => !gone.includes(position));
  return left.map(({ id }) => id);
}
