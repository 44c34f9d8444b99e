import dayjs from 'dayjs';
import { type OtherContact, StuSignedType } from '../../../app/services/students/StudentRecord';
import { schoolingOf } from '../grades';
import { type Family, studentTagGroups } from '../parents/families';
import { dayAt } from '../parents/history';

/** A child of a parent in the library, with the people who teach and look after the child. */
export interface Student {
  id: string;
  familyId: string;
  orgId: string;
  sn: string;
  name: string;
  gender: 0 | 1;
  /** Id of one of the institution's grades. */
  grade: string;
  school: string;
  address: string;
  avatar: string;
  /** User ids. */
  owner?: string;
  ownerSince?: string;
  /** These two follow from the student's class groups. */
  groupOwner?: string;
  teachers: string[];
  signedStatus: StuSignedType;
  createdAt: string;
  signedAt?: string;
  classEndingAt?: string;
  /** Ids of tags. */
  tags: string[];
  remarkTags: string[];
  /** Further people who can be called about them. */
  otherContacts: OtherContact[];
}

/** Girls and boys in turns. */
const NAMES = ['子涵', '梓轩', '一诺', '浩宇', '欣怡', '沐辰', '雨桐', '俊熙', '可馨', '思远'];

const allTags = studentTagGroups.flatMap(({ tags }) => tags.map(({ id }) => id));

const mostTags = studentTagGroups.flatMap(({ isMultiple, tags }) => tags.slice(0, isMultiple ? undefined : 1).map(({ id }) => id));

/** One student in five has no tags, and one in twenty-five has more than a card can show. */
const tagsOf = (index: number) => (index % 5 === 3 ? [] : index % 25 === 0 ? mostTags : [allTags[index % allTags.length]]);

const RELATIVES = ['爷爷', '外婆', '姑姑'];

const otherContactsOf = (name: string, place: number) =>
  RELATIVES.slice(0, (place % 7) % 4).map((relative, index) => ({
    id: `contact-${place}-${index + 1}`,
    name: name[0] + relative,
    phone: String(13600136000 + place * 3 + index),
  }));

/** Every parent has a child, one in nine has two, and a few have none yet. */
const childrenOf = (index: number) => (index % 11 === 10 ? 0 : index % 9 === 4 ? 2 : 1);

/** Nobody has entered the first one's grade; the second is about to leave school. */
const otherGrades: Record<string, string> = { s281: '', s291: 'grade12' };

function createStudent(family: Family, index: number, child: number): Student {
  const place = index * 2 + child;
  const isSigned = family.signedStatus === 1;
  const hasEnded = isSigned && index % 3 === 0;
  const hasOwner = isSigned || (!!family.owner && index % 4 !== 3);
  const name = family.name[0] + NAMES[place % NAMES.length];
  const { grade, school } = schoolingOf(place);
  return {
    id: `s${place + 1}`,
    familyId: family.id,
    orgId: family.orgId,
    sn: `XY${String(place + 1).padStart(5, '0')}`,
    name,
    gender: (place % 2) as 0 | 1,
    grade: otherGrades[`s${place + 1}`] ?? grade.id,
    school,
    address: family.address ?? '',
    avatar: '',
    ...(hasOwner && { owner: family.owner, ownerSince: family.allocationTime }),
    teachers: [],
    signedStatus: hasEnded ? StuSignedType.graduate : isSigned ? StuSignedType.contract : StuSignedType.unContract,
    createdAt: family.intoTime,
    ...(isSigned && { signedAt: dayjs(family.allocationTime).add(3, 'day').toISOString() }),
    ...(hasEnded && { classEndingAt: dayAt(-1, 20) }),
    tags: tagsOf(index),
    remarkTags: index % 6 === 1 ? ['周末上课', '喜欢画画'] : [],
    otherContacts: otherContactsOf(name, place),
  };
}

/** Gives students of the same name different ones, so that a roll call can tell them apart. */
function tellApart(students: Student[]) {
  const taken = new Set<string>();
  for (const student of students.filter(({ signedAt }) => signedAt)) {
    const isFree = (given: string, index: number) => index % 2 === student.gender && !taken.has(student.name[0] + given);
    if (taken.has(student.name)) student.name = student.name[0] + NAMES.find(isFree)!;
    taken.add(student.name);
  }
  return students;
}

export const createStudents = (families: Family[]) =>
  tellApart(
    families.flatMap((family, index) => Array.from({ length: childrenOf(index) }, (_, child) => createStudent(family, index, child))),
  );
