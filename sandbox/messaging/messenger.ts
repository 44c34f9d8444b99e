import { MsgType } from '../../app/im/constants';
import { perWorld } from '../world';
import { type Conversation, conversations, type Message } from './conversations';
import { links } from './links';
import { service } from './service';

interface Origin {
  id?: string;
  /** When it began, in milliseconds. Now if it is missing. */
  at?: number;
}

interface Group extends Origin {
  members: string[];
  name?: string;
  [attribute: string]: unknown;
}

/** Lets the example data and tests use the messenger without a phone. People are given by their user ids. */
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

    /** A group that the first member has created. Without a name it is called after its members. */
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

    /** The conversation in which somebody gets the work notices of an organisation. */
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

    /** Drops somebody's links and refuses new ones for the given time. */
    cut: (userId: string, milliseconds = 0) => links(world).cut(userId, milliseconds),

    /** Somebody's links stay open, but nothing comes through any more. */
    fallSilent: (userId: string, milliseconds = 0) => links(world).fallSilent(userId, milliseconds),

    /** On how many devices somebody is connected. */
    connections: (userId: string) => links(world).sessionsOf(userId).size,
  };
});
