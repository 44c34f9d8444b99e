import type { InfoEntry } from '../../../app/services/parents/InfoLibApi';
import { RegExp } from '../../../app/services/utils/RegExp';
import type { Family } from '../../school/parents/families';
import { invitations } from '../../selfEntry';
import { tellOfLead } from '../../workNotices/leads';
import { tellOfParents } from '../../workNotices/parents';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { nameOf } from '../names';
import { familiesOf, requireStaff } from '../visibility';
import { recordChange } from './familyChanges';

export const familyWithPhone = (call: Call, phone: string) =>
  familiesOf(call).find((family) => family.phone === phone || family.backPhones.some((other) => other.phone === phone));

/** A parent who comes into the library, through the staff or through a code of theirs. */
export function enterFamily(call: Call<InfoEntry>) {
  const { phone, owner, sharer = [], stuTags = [], parentTags = [], ...entry } = call.body;
  const { stuSchool, intentionGrade, intentionSubjects, coachingPurposes, ...family } = entry;
  const { families } = call.world.school;
  const now = new Date().toISOString();
  const entered: Family = {
    parentTags: parentTags.map(String),
    backPhones: [],
    ...family,
    phone,
    id: `f${families.length + 1}`,
    orgId: call.orgId,
    consultationIntention: { stuSchool, intentionGrade, intentionSubjects, coachingPurposes },
    remarkTags: stuTags,
    owner,
    sharers: sharer.filter((userId) => userId !== owner),
    createdAt: now,
    intoTime: now,
    allocationTime: owner && now,
    signedStatus: 0,
  };
  families.push(entered);
  recordChange(call, '录入', 1);
  if (!owner) tellOfLead(call.world, entered);
  else if (owner !== call.user.userId) tellOfParents(call.world, '分配', owner, nameOf(call, call.user.userId), [entered]);
  for (const userId of entered.sharers) tellOfParents(call.world, '共享', userId, nameOf(call, call.user.userId), [entered]);
  return entered;
}

interface CodeSettings {
  parentTags: string[];
  infoFrom: string;
  owner?: string;
  sharers?: string[];
}

/** How parents come into the information library. */
export const leadEntry: Endpoints = {
  'GET api/visit/manage/valid-family'(call: Call<unknown, { phone: string }>) {
    const { phone } = call.query;
    if (!RegExp.mobilePhone.test(phone)) throw new Refused('请输入正确的手机号');
    return !!familyWithPhone(call, phone);
  },

  'POST api/family/add'(call: Call<InfoEntry>) {
    const { owner, sharer = [] } = call.body;
    requireStaff(call, owner ? [owner, ...sharer] : sharer);
    if (owner && sharer.includes(owner)) throw new Refused('负责人和共享人不能为同一人');
    enterFamily(call);
  },

  'POST api/family/scancode'(call: Call<CodeSettings>) {
    const { parentTags, infoFrom, owner, sharers = [] } = call.body;
    requireStaff(call, owner ? [owner, ...sharers] : sharers);
    const code = invitations(call.world).create((person) => {
      if (familyWithPhone(call, person.phone)) throw new Refused('该电话号码已存在');
      return enterFamily({ ...call, body: { ...person, parentTags, infoFrom, owner, sharer: sharers } });
    });
    return `${call.origin}/family/entry?code=${code}`;
  },
};
