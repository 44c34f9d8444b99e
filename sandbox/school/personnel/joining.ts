import type { Candidate, School } from '..';
import { callIn, fileOf } from '.';

/** Puts somebody who accepts an invitation on the staff. People who come back take up their old file, if it was linked. */
export function join(school: School, candidate: Candidate, userId: string) {
  const { tenantId, orgId, name, sn, email, fileId } = candidate;
  const { personnel, positions } = school;
  const former = personnel.former.find(({ id, isBack }) => id === fileId && !isBack);
  if (former) {
    former.isBack = true;
    const { id, sn: earlier } = former;
    personnel.files.set(`${tenantId} ${userId}`, { id, tenantId, userId, sn: earlier, email: '' });
  }
  const works = candidate.titles.length ? candidate.titles : [''];
  for (const place of candidate.depIds.length ? candidate.depIds : [orgId])
    for (const title of works) positions.push({ userId, orgId: place, title, isAdmin: false, onJob: true });
  const file = fileOf(school, tenantId, userId);
  Object.assign(file, { sn: sn || former?.sn || '', email: email ?? '', entryDate: new Date().toISOString() });
  callIn(school, tenantId, userId, name);
}
