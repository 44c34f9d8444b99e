import { MsgType } from '../../app/im/constants';
import { perWorld } from '../world';
import { type Conversation, conversations, type Message } from './conversations';
import { links } from './links';
import { service } from './service';

interface Origin {
  id?: string;
  /** Milliseconds; now, where it is missing. */
  at?: number;
}

interface Group extends Origin {
  members: string[];
  name?: string;
  [attribute: string]: unknown;
}

/** What the seeded school and tests do with the messenger without a phone. People are named by their user ids. */
export const messenger = perWorld((world) => {
  const { people } = world.school;

  const memberInfo = (members: string[]) =>
    members.map((id) => {
      const { name, avatar } = people.find(({ userId }) => userId === id)!;
      return { id, name, avatar };
    });

  const common = (members: string[]) => ({
    memberInfo: memberInfo(members),
    isActive: true,
    isSys: false,
    rmConversationMembers: [],
    refresh: '',
    requestUserList: [],
  });

  return {
    /** The chat of two people, the same one that their phones open. */
    chat: (one: string, other: string, { id, at }: Origin = {}) =>
      service(world).create({ id, creator: one, members: [one, other], unique: true, attributes: common([one, other]), createdAt: at }),

    /** A group of the first member, called after its members where it has no name. */
    group({ id, members, name, at, ...attributes }: Group) {
      const [creator] = members;
      const firstNames = memberInfo(members.slice(0, 3)).map((entry) => entry.name);
      const groupAttributes = {
        ...common(members),
        isGroup: true,
        needVerify: false,
        isMutedAll: false,
        onlyManagersPermission: false,
        managers: [creator],
        name: name ?? firstNames.join(','),
        ...(name && { isNamed: true }),
        ...attributes,
      };
      return service(world).create({ id, creator, members, attributes: groupAttributes, createdAt: at });
    },

    /** Where the work notices of an organisation reach one of its staff. */
    organisation: (userId: string, name: string, { id, at, orgId = name }: Origin & { orgId?: string } = {}) =>
      service(world).create({
        id,
        creator: 'org',
        members: [userId],
        system: true,
        attributes: { name, isActive: true, orgInfo: { id: orgId, name } },
        createdAt: at,
      }),

    /** Says a text, or sends the content of a typed message. */
    say(conversation: Conversation, from: string, content: string | { _lctype: number }, options: Partial<Message> = {}) {
      const payload = typeof content === 'string' ? { _lctype: MsgType.TEXT, _lctext: content } : content;
      return service(world).post(conversation, { from, data: JSON.stringify(payload), ...options });
    },

    conversationsOf: (userId: string) => [...conversations(world).of(userId)],

    /** Drops the person's links; they stay down for the given time. */
    cut: (userId: string, milliseconds = 0) => links(world).cut(userId, milliseconds),

    /** On how many devices somebody is connected. */
    connections: (userId: string) => links(world).sessionsOf(userId).size,
  };
});
