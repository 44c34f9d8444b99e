import { randomUUID } from 'node:crypto';
import type { ContactDetail, ContactSearchRecord, FoundUser, Friend, FriendRequest, Remark } from '../../../app/im/FriendApi';
import { FriendRequestStatus } from '../../../app/im/friendRequestStatus';
import type { Person } from '../../school';
import { membersOf, organisationsOf } from '../../school/membership';
import { perWorld, type World } from '../../world';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { visibleMembers } from '../visibility';

/** Pinned conversations of each person, the last pinned first. */
const pins = perWorld(() => new Map<string, string[]>());

const personOf = ({ school }: World, id: string) => school.people.find(({ userId }) => userId === id);

const entryOf = ({ userId, name, avatar }: Person) => ({ id: userId, name, avatar });

const friendshipWith = ({ world, user }: Call, other: string) =>
  world.school.friendships.find(({ people }) => people.includes(user.userId) && people.includes(other) && user.userId !== other);

const remarkOn = ({ world, user }: Call, other: string) =>
  world.school.remarks.find(({ by, about }) => by === user.userId && about === other)?.remark ?? '';

function setRemark({ world: { school }, user }: Call, about: string, remark = '') {
  school.remarks = school.remarks.filter((entry) => entry.by !== user.userId || entry.about !== about);
  if (remark) school.remarks.push({ by: user.userId, about, remark });
}

const foundUser = (call: Call, person?: Person): FoundUser | null =>
  person ? { ...entryOf(person), friend: Boolean(friendshipWith(call, person.userId)) } : null;

function waitingRequest({ world, user }: Call, id: string) {
  const request = world.school.friendRequests.find((entry) => entry.id === id && entry.to === user.userId);
  if (request?.status !== FriendRequestStatus.waitting) throw new Refused('该申请已失效');
  return request;
}

const friendsOf = ({ world, user }: Call) =>
  world.school.friendships
    .filter(({ people }) => people.includes(user.userId))
    .map(({ id, people }) => ({
      id,
      person: personOf(
        world,
        people.find((userId) => userId !== user.userId)!,
      )!,
    }));

/** Colleagues of all the person's institutions, each once, then the friends who are no colleagues. */
function contactsOf(call: Call): ContactSearchRecord[] {
  const { school } = call.world;
  const own = new Set(organisationsOf(school, call.user.userId).map(({ tenantId }) => tenantId));
  const found = new Map<string, ContactSearchRecord>();
  const base = ({ userId, name, avatar, phone }: Person) => ({
    id: userId,
    avatar,
    sysName: name,
    remarkName: remarkOn(call, userId),
    phone,
  });
  for (const { id, name: tenantName } of school.institutions.filter((institution) => own.has(institution.id)))
    for (const { person, name } of visibleMembers(call, id))
      if (!found.has(person.userId)) found.set(person.userId, { ...base(person), isOnlyFriend: false, tenantName, tenantUserName: name });
  for (const { person } of friendsOf(call))
    if (!found.has(person.userId)) found.set(person.userId, { ...base(person), isOnlyFriend: true });
  return [...found.values()];
}

function institutionsOf({ school }: World, userId: string) {
  return school.institutions.flatMap(({ id, name }) => {
    const ids = new Set(school.organisations.filter(({ tenantId }) => tenantId === id).map((org) => org.id));
    const member = membersOf(school, id, ids).find(({ person }) => person.userId === userId);
    if (!member) return [];
    const orgNames = member.positions.map(({ orgId }) => school.organisations.find((org) => org.id === orgId)!.name);
    return { tenantName: name, userName: member.name, orgNames };
  });
}

export const friends: Endpoints = {
  'GET api/friend/relation/my': (call): Friend[] =>
    friendsOf(call).map(({ id, person }) => ({
      id,
      friendId: person.userId,
      friendName: person.name,
      avatar: person.avatar,
      remark: remarkOn(call, person.userId),
    })),

  'PUT api/friend/relation/remark'(call: Call<{ id: string; remark?: string }>) {
    const friend = friendsOf(call).find(({ id }) => id === call.body.id);
    if (!friend) throw new Refused('对方不是您的好友');
    setRemark(call, friend.person.userId, call.body.remark);
  },

  'GET api/friend/relation/is-friend': (call: Call<unknown, { userId: string }>) => Boolean(friendshipWith(call, call.query.userId)),

  'GET api/friend/relation/search-user': (call: Call<unknown, { userId: string }>) =>
    foundUser(call, personOf(call.world, call.query.userId)),

  'DELETE api/friend/relation'(call: Call<unknown, { userId: string }>) {
    const { school } = call.world;
    const gone = friendshipWith(call, call.query.userId);
    school.friendships = school.friendships.filter((friendship) => friendship !== gone);
  },

  'GET api/user/search/phone': (call: Call<unknown, { phone?: string }>) =>
    foundUser(
      call,
      call.world.school.people.find(({ phone }) => phone === call.query.phone),
    ),

  'GET api/friend/request/to-me': ({ world, user }): FriendRequest[] =>
    world.school.friendRequests
      .filter(({ from, to }) => from === user.userId || to === user.userId)
      .map(({ id, from, to, verification, status }) => ({
        id,
        createdBy: entryOf(personOf(world, from)!),
        receiver: entryOf(personOf(world, to)!),
        verification,
        status,
      })),

  'POST api/friend/request'(call: Call<{ receiver: string; verification?: string; remark?: string }>) {
    const { receiver, verification = '', remark } = call.body;
    const { school } = call.world;
    if (!personOf(call.world, receiver) || receiver === call.user.userId) throw new Refused('无法添加该用户');
    if (friendshipWith(call, receiver)) throw new Refused('对方已经是您的好友');
    if (remark) setRemark(call, receiver, remark);
    const repeated = ({ from, to }: { from: string; to: string }) => from === call.user.userId && to === receiver;
    school.friendRequests = school.friendRequests.filter((request) => !repeated(request));
    school.friendRequests.unshift({
      id: randomUUID(),
      from: call.user.userId,
      to: receiver,
      verification,
      status: FriendRequestStatus.waitting,
    });
  },

  'PUT api/friend/request/agree'(call: Call<{ requestId: string }>) {
    const request = waitingRequest(call, call.body.requestId);
    request.status = FriendRequestStatus.added;
    if (!friendshipWith(call, request.from)) call.world.school.friendships.push({ id: randomUUID(), people: [request.from, request.to] });
  },

  'PUT api/friend/request/refuse'(call: Call<{ requestId: string }>) {
    waitingRequest(call, call.body.requestId).status = FriendRequestStatus.expired;
  },

  'DELETE api/friend/request'({ world: { school }, user, query }: Call<unknown, { id: string }>) {
    school.friendRequests = school.friendRequests.filter(({ id, from, to }) => id !== query.id || ![from, to].includes(user.userId));
  },

  'GET api/address-book/search/contact': (call: Call<unknown, { name?: string }>) =>
    contactsOf(call).filter(({ sysName, remarkName, tenantUserName = '' }) =>
      [sysName, remarkName, tenantUserName].some((name) => name.includes(call.query.name ?? '')),
    ),

  'GET api/address-book/user/detail'(call: Call<unknown, { id: string }>): ContactDetail {
    const person = personOf(call.world, call.query.id);
    if (!person) throw new Refused('该用户不存在');
    const friendship = friendshipWith(call, person.userId);
    return {
      ...entryOf(person),
      phone: person.phone,
      remark: remarkOn(call, person.userId),
      isFriend: Boolean(friendship),
      relationId: friendship?.id,
      userTenants: institutionsOf(call.world, person.userId),
    };
  },

  'PUT api/address-book/remark': (call: Call<{ id: string; remark?: string }>) => setRemark(call, call.body.id, call.body.remark),

  'GET api/address-book/remark/all/from-me': ({ world, user }): Remark[] =>
    world.school.remarks.filter(({ by }) => by === user.userId).map(({ about, remark }) => ({ id: about, remark })),

  'GET api/message/conversation/top': ({ world, user }) =>
    (pins(world).get(user.userId) ?? []).map((conversationId) => ({ conversationId })),

  'POST api/message/conversation/top'({ world, user, body }: Call<{ conversationId: string }>) {
    const own = pins(world).get(user.userId) ?? [];
    pins(world).set(user.userId, [body.conversationId, ...own.filter((id) => id !== body.conversationId)]);
  },

  'DELETE api/message/conversation/top'({ world, user, query }: Call<unknown, { conversationId: string }>) {
    const own = pins(world).get(user.userId) ?? [];
    pins(world).set(
      user.userId,
      own.filter((id) => id !== query.conversationId),
    );
  },
};
