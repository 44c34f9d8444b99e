import type { NewStudent, ParentInformation, ParentListRequest } from '../../../app/services/parents/ParentApi';
import type { ConsultationIntention, ParentDetail, ParentRecord } from '../../../app/services/parents/ParentRecord';
import { StuSignedType } from '../../../app/services/students/StudentRecord';
import { functionsOf } from '../../school/functions';
import { grades } from '../../school/grades';
import type { Family } from '../../school/parents/families';
import { OUTGOING } from '../../school/parents/parentRecords';
import type { Student } from '../../school/students/students';
import { tellOfParents } from '../../workNotices/parents';
import { tellOfNewStudent } from '../../workNotices/students';
import { type Call, type Endpoints, pageOf, Refused } from '../endpoint';
import { nameOf } from '../names';
import { recordStudentChange, toStudentRecord } from '../students/studentRights';
import { familyOf, looksAfter, ownPost, requireStaff } from '../visibility';
import { giveFamilies, recordChange } from './familyChanges';
import { listParents } from './parentList';

/** Only a parent who is shared has the field `sharer`. */
function toListed(call: Call, { id, name, phone, avatar, owner, sharers, allocationTime, intoTime }: Family): ParentRecord {
  const calls = call.world.school.phoneCalls.filter(({ familyId, callType }) => familyId === id && callType === OUTGOING);
  const last = calls.reduce((latest, one) => (one.createdAt > latest.createdAt ? one : latest), calls[0]);
  return {
    id,
    name,
    phone,
    avatar,
    owner: owner ? { name: nameOf(call, owner) } : undefined,
    ...(sharers.length > 0 && { sharer: sharers.map((userId) => ({ name: nameOf(call, userId) })) }),
    intoTime: allocationTime ?? intoTime,
    ...(last && { lastContactTime: last.createdAt, lastContactSuccess: last.seconds > 0 }),
  };
}

/** Parents whom the caller looks after; nobody else may change them. */
function ownFamily(call: Call, id: string) {
  const family = familyOf(call, id);
  if (!looksAfter(family, call.user.userId)) throw new Refused('只有家长的负责人和共享人可以操作');
  return family;
}

/** The owner alone decides who else looks after a parent. */
function ownedFamilies(call: Call<{ ids: string[] }>) {
  const families = call.body.ids.map((id) => familyOf(call, id));
  if (families.some(({ owner }) => owner !== call.user.userId)) throw new Refused('只有家长的负责人可以操作');
  return families;
}

const MOST_SHARERS = 2;

/** The parents whom a consultant looks after, and what becomes of them. */
export const parents: Endpoints = {
  'POST api/family/person/list'(call: Call<ParentListRequest & { page: number; size: number }>) {
    const { total, data } = pageOf(listParents(call), call.body);
    return { total, data: data.map((family) => toListed(call, family)) };
  },

  'GET api/family/person'(call: Call<unknown, { id: string }>): ParentDetail {
    const { owner, sharers, parentTags: _, remarkTags: __, ...family } = familyOf(call, call.query.id);
    const person = (id: string) => ({ id, name: nameOf(call, id) });
    const known = Object.values(family.consultationIntention).some((value) => value?.length);
    return {
      family: { ...family, consultationIntention: known ? family.consultationIntention : undefined },
      owner: owner ? person(owner) : undefined,
      sharer: sharers.map(person),
    };
  },

  /** The app leaves out empty fields, so a missing field becomes empty. */
  'PUT api/family/person'(call: Call<ParentInformation & { id: string }>) {
    const { id, name, backPhone, address, workName, position, edu, degree, note, backPhones = [] } = call.body;
    Object.assign(ownFamily(call, id), { name, backPhone, address, workName, position, edu, degree, note, backPhones });
  },

  'PUT api/family/person/intention'(call: Call<ConsultationIntention & { id: string }>) {
    const { id, stuSchool, intentionGrade, intentionSubjects, coachingPurposes } = call.body;
    ownFamily(call, id).consultationIntention = { stuSchool, intentionGrade, intentionSubjects, coachingPurposes };
  },

  'POST api/family/person/transfer'(call: Call<{ ids: string[]; userId: string }>) {
    const { userId } = call.body;
    const families = ownedFamilies(call);
    if (userId === call.user.userId) throw new Refused('该家长已由您负责');
    giveFamilies(call, families, userId, '转让');
  },

  /** Somebody who only shares a parent leaves them to the owner. A parent without an owner returns to the library. */
  'POST api/family/person/del'(call: Call<{ ids: string[] }>) {
    const { userId } = call.user;
    const families = call.body.ids.map((id) => ownFamily(call, id));
    if (families.some(({ signedStatus }) => signedStatus)) throw new Refused('已签约的家长不能放弃');
    const owned = families.filter(({ owner }) => owner === userId);
    const shared = families.filter(({ owner }) => owner !== userId);
    for (const family of owned)
      Object.assign(family, { owner: undefined, sharers: [], allocationTime: undefined, intoTime: new Date().toISOString() });
    for (const family of shared) family.sharers = family.sharers.filter((sharer) => sharer !== userId);
    if (owned.length) recordChange(call, '放弃', owned.length);
    if (shared.length) recordChange(call, '放弃共享', shared.length);
  },

  'POST api/family/person/share'(call: Call<{ ids: string[]; userIds?: string[] }>) {
    const { userIds = [] } = call.body;
    const families = ownedFamilies(call);
    // People who share the parents already may stay, even if they work at another campus or are too many.
    const added = userIds.filter((userId) => !families.every(({ sharers }) => sharers.includes(userId)));
    requireStaff(call, added);
    if (userIds.includes(call.user.userId)) throw new Refused('不能共享给家长的负责人');
    if (added.length && userIds.length > MOST_SHARERS) throw new Refused(`最多共享给${MOST_SHARERS}人`);
    for (const userId of userIds)
      tellOfParents(
        call.world,
        '共享',
        userId,
        nameOf(call, call.user.userId),
        families.filter(({ sharers }) => !sharers.includes(userId)),
      );
    for (const family of families) family.sharers = [...new Set(userIds)];
    recordChange(call, userIds.length ? '共享' : '取消共享', families.length);
  },

  'GET api/family/person/student'(call: Call<unknown, { id: string }>) {
    const family = familyOf(call, call.query.id);
    return call.world.school.students.filter(({ familyId }) => familyId === family.id).map((student) => toStudentRecord(call, student));
  },

  'POST api/family/person/student'(call: Call<NewStudent>) {
    const { pubFamilyId, avatar = '', gender, grade, name, school = '' } = call.body;
    const family = ownFamily(call, pubFamilyId);
    if (!grades.some(({ id }) => id === grade)) throw new Refused('该年级不存在');
    const { students } = call.world.school;
    const place = students.length + 1;
    const student: Student = {
      id: `new-student-${place}`,
      familyId: family.id,
      orgId: family.orgId,
      sn: `XY${String(10000 + place)}`,
      name,
      gender,
      grade,
      school,
      avatar,
      address: family.address ?? '',
      teachers: [],
      signedStatus: StuSignedType.unContract,
      createdAt: new Date().toISOString(),
      tags: [],
      remarkTags: [],
      otherContacts: [],
    };
    students.push(student);
    recordStudentChange(call, student.id, '入库');
    tellOfNewStudent(call.world, nameOf(call, call.user.userId), student);
  },

  'GET api/config/grade/list': () => grades,

  /** Whether the caller holds a function in the current organisation. */
  'GET api/auth/route'(call: Call<unknown, { routId: string }>) {
    const { routId } = call.query;
    return functionsOf(ownPost(call)).some(({ functions }) => functions.some(({ id }) => id === routId));
  },
};
