import type { Position, School } from '..';
import { type Person, phoneOf, userIdOf } from '../people';

/** What an institution keeps about somebody who works there. */
export interface EmployeeFile {
  id: string;
  tenantId: string;
  userId: string;
  /** The job number. */
  sn: string;
  email: string;
  /** Missing until the first day was confirmed. */
  entryDate?: string;
}

/** The file waits for the day that they come back; their time here stays in the records. */
export interface FormerEmployee extends EmployeeFile {
  name: string;
  phone: string;
  /** Where they worked. */
  orgNames: string[];
  positions: Position[];
  /** Their last day. */
  leavingDate: string;
  /** What the administrator has added to the reason. */
  reason?: string;
  /** They have taken up their file again. */
  isBack?: boolean;
}

const former = [
  { place: 41, orgNames: ['朝阳校区', '海淀校区'] },
  { place: 40, orgNames: ['海淀校区'] },
];

export const createPersonnel = (people: Person[]) => ({
  /** By institution and person; see `fileOf`. */
  files: new Map<string, EmployeeFile>(),
  former: former.map(({ place, orgNames }): FormerEmployee => ({
    id: `file-t1-${userIdOf(place)}`,
    tenantId: 't1',
    userId: userIdOf(place),
    sn: `T1${String(place).padStart(4, '0')}`,
    email: '',
    entryDate: new Date(Date.UTC(2019, 2, 1)).toISOString(),
    name: people[place - 1].name,
    phone: phoneOf(place),
    orgNames,
    positions: [],
    leavingDate: new Date(Date.UTC(2023, 5, 30)).toISOString(),
  })),
  /** Ids of the to-do items that are done. */
  confirmed: new Set<string>(),
  /** User ids of those whose outbound number was taken back. */
  withoutNumber: new Set<string>(),
});

/** The file of a member of the staff; those of the example people are made when somebody asks for them. */
export function fileOf({ personnel: { files }, people, positions, organisations }: School, tenantId: string, userId: string) {
  const key = `${tenantId} ${userId}`;
  const known = files.get(key);
  if (known) return known;
  const place = Number(userId.slice(1));
  const own = new Set(organisations.filter((org) => org.tenantId === tenantId).map(({ id }) => id));
  const isAtWork = positions.some((position) => position.userId === userId && position.onJob && own.has(position.orgId));
  const file: EmployeeFile = {
    id: `file-${tenantId}-${userId}`,
    tenantId,
    userId,
    sn: place % 4 ? `${tenantId.toUpperCase()}${String(place).padStart(4, '0')}` : '',
    email: people.find((person) => person.userId === userId)!.email,
    ...(isAtWork && { entryDate: new Date(Date.UTC(2018 + (place % 6), 7, 31, 16)).toISOString() }),
  };
  files.set(key, file);
  return file;
}

/** Keeps what an institution calls somebody, where it is not their own name. */
export function callIn({ institutions, people }: School, tenantId: string, userId: string, name: string) {
  const { names } = institutions.find(({ id }) => id === tenantId)!;
  if (people.find((person) => person.userId === userId)!.name === name) delete names[userId];
  else names[userId] = name;
}
