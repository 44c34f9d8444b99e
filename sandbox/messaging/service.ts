import { perWorld } from '../world';
import { type Conversation, conversations, type Message, newId } from './conversations';
import { insert, lastMessageFor, unreadOf } from './history';
import { links, type Session } from './links';
import { type ServiceError, serviceErrors } from './protocol';

const MAX_MEMBERS = 500;
const MAX_COUNTED = 50;

/** Replaces the content of a recalled message. */
const RECALLED = JSON.stringify({ _lctype: -127 });

/** Only the service may set these fields. */
const OWN_FIELDS = ['objectId', 'createdAt', 'updatedAt', 'm', 'mu', 'muted', 'sys', 'unique', 'lm'];

interface NewConversation {
  id?: string;
  creator: string;
  members: string[];
  unique?: boolean;
  system?: boolean;
  attributes?: Record<string, unknown>;
  createdAt?: number;
}

type NewMessage = Pick<Message, 'from' | 'data'> & Partial<Message> & { transient?: boolean };

interface Partly {
  allowedPids: string[];
  failedPids: { code: number; reason: string; pids: string[] }[];
}

function setPath(target: Record<string, any>, path: string, value: unknown) {
  const parts = path.split('.');
  const key = parts.pop()!;
  for (const part of parts) target = target[part] ??= {};
  target[key] = value;
}

const failure = ({ code, reason }: ServiceError, pids: string[]) => ({ code, reason, pids });

/** Changes conversations and messages, and tells the people concerned. */
export const service = perWorld((world) => {
  const store = conversations(world);
  const net = links(world);
  const patched: { conversation: Conversation; message: Message }[] = [];

  const audience = (conversation: Conversation, { to }: Message) => to ?? conversation.members;

  const patchOf = (conversation: Conversation, message: Message) => ({
    cid: conversation.id,
    mid: message.id,
    timestamp: message.timestamp,
    recall: message.data === RECALLED,
    data: message.data,
    patchTimestamp: message.patchedAt,
    from: message.from,
    mentionAll: message.mentionAll,
    mentionPids: message.mentionList,
  });

  /** How much somebody has not read yet, with the newest message. */
  function countsOf(conversation: Conversation, userId: string) {
    const { count, mentioned } = unreadOf(conversation, userId);
    const last = lastMessageFor(conversation, userId);
    return {
      cid: conversation.id,
      unread: count,
      mentioned,
      ...(last && { mid: last.id, timestamp: last.timestamp, from: last.from, data: last.data, patchTimestamp: last.patchedAt }),
    };
  }

  return {
    create(options: NewConversation, by?: Session) {
      const { id = newId(), creator, members, unique = false, system = false, attributes = {}, createdAt = store.now() } = options;
      const everybody = new Set(members);
      const existing = unique && store.ofExactly(everybody);
      if (existing) return existing;
      const conversation: Conversation = {
        id,
        creator,
        system,
        unique,
        createdAt,
        updatedAt: createdAt,
        members: everybody,
        mutedBy: new Set(),
        silenced: new Set(),
        blocked: new Set(),
        attributes,
        messages: [],
        marks: new Map(),
      };
      store.add(conversation);
      net.notify(everybody, { cmd: 'conv', op: 'joined', convMessage: { cid: conversation.id, initBy: creator } }, by);
      return conversation;
    },

    /** Adds a message and sends it to all its receivers, except to the device that it came from. */
    post(conversation: Conversation, { transient, ...content }: NewMessage, by?: Session) {
      const message: Message = {
        id: newId(),
        timestamp: store.now(),
        mentionList: [],
        mentionAll: false,
        receipt: false,
        ...content,
      };
      if (!transient) insert(conversation, message);
      for (const userId of message.to ?? []) store.reach(conversation, userId);
      const { id, from, timestamp, data, mentionAll, mentionList } = message;
      const directMessage = {
        cid: conversation.id,
        id,
        fromPeerId: from,
        timestamp,
        msg: data,
        mentionAll,
        mentionPids: mentionList,
        transient,
      };
      net.tell(audience(conversation, message), { cmd: 'direct', directMessage }, by);
      return message;
    },

    rewrite(conversation: Conversation, message: Message, data: string, by?: Session) {
      Object.assign(message, { data, patchedAt: store.now() });
      patched.push({ conversation, message });
      const patchMessage = { patches: [patchOf(conversation, message)], lastPatchTime: message.patchedAt };
      net.tell(audience(conversation, message), { cmd: 'patch', op: 'modify', patchMessage }, by);
    },

    recall(conversation: Conversation, message: Message, by?: Session) {
      this.rewrite(conversation, message, RECALLED, by);
    },

    patchesFor: (userId: string, since: number) =>
      patched
        .filter(({ message }) => message.patchedAt! > since)
        .filter(({ conversation, message }) => message.to?.includes(userId) ?? conversation.members.has(userId))
        .map(({ conversation, message }) => patchOf(conversation, message)),

    addMembers(conversation: Conversation, people: string[], initBy: string, by?: Session): Partly {
      const barred = people.filter((userId) => conversation.blocked.has(userId));
      const welcome = people.filter((userId) => !conversation.blocked.has(userId));
      const added = welcome.filter((userId) => !conversation.members.has(userId));
      const tooMany = conversation.system ? [] : added.splice(Math.max(0, MAX_MEMBERS - conversation.members.size));
      const before = [...conversation.members];
      const at = store.now();
      for (const userId of added) store.join(conversation, userId, at);
      if (added.length) {
        net.notify(added, { cmd: 'conv', op: 'joined', convMessage: { cid: conversation.id, initBy } }, by);
        if (!conversation.system)
          net.notify(before, { cmd: 'conv', op: 'members_joined', convMessage: { cid: conversation.id, initBy, m: added } }, by);
      }
      return {
        allowedPids: welcome.filter((userId) => !tooMany.includes(userId)),
        failedPids: [
          ...(barred.length ? [failure(serviceErrors.blacklisted(), barred)] : []),
          ...(tooMany.length ? [failure(serviceErrors.conversationFull(), tooMany)] : []),
        ],
      };
    },

    removeMembers(conversation: Conversation, people: string[], initBy: string, by?: Session): Partly {
      const removed = people.filter((userId) => conversation.members.has(userId));
      for (const userId of removed) store.leave(conversation, userId);
      if (removed.length) {
        net.notify(removed, { cmd: 'conv', op: 'left', convMessage: { cid: conversation.id, initBy } }, by);
        net.notify(
          conversation.members,
          { cmd: 'conv', op: 'members_left', convMessage: { cid: conversation.id, initBy, m: removed } },
          by,
        );
      }
      return { allowedPids: people, failedPids: [] };
    },

    /** Changes a stored conversation. Nobody is told. */
    write(conversation: Conversation, changes: Record<string, unknown>) {
      const allowed = Object.fromEntries(Object.entries(changes).filter(([key]) => !OWN_FIELDS.includes(key)));
      const { c: owner, ...attributes } = allowed;
      if (typeof owner === 'string') conversation.creator = owner;
      for (const [key, value] of Object.entries(attributes)) setPath(conversation.attributes, key, value);
      conversation.updatedAt = store.now();
      return allowed;
    },

    update(conversation: Conversation, changes: Record<string, unknown>, initBy: string, by?: Session) {
      const allowed = this.write(conversation, changes);
      conversation.cached = undefined;
      const convMessage = { cid: conversation.id, initBy, attr: { data: JSON.stringify(allowed) } };
      net.notify(conversation.members, { cmd: 'conv', op: 'updated', convMessage }, by);
    },

    countsOf,

    /** The counts of conversations with unread messages, and of those that have changed since the given time: only of the newest ones. */
    unreadFor: (userId: string, since = Infinity) =>
      [...store.of(userId)]
        .map((conversation) => ({ counts: countsOf(conversation, userId), changedAt: conversation.marks.get(userId)?.changedAt ?? 0 }))
        .filter(({ counts, changedAt }) => counts.unread || Math.max(counts.timestamp ?? 0, changedAt) > since)
        .map(({ counts }) => counts)
        .sort((left, right) => (right.timestamp ?? 0) - (left.timestamp ?? 0))
        .slice(0, MAX_COUNTED),

    /**
     * Notes up to which message somebody has read or received. It uses the times of the messages, because the clocks of
     * phones can be wrong.
     */
    mark(conversation: Conversation, userId: string, kind: 'read' | 'delivered', upTo: number) {
      const start = conversation.createdAt - 1;
      const marks = conversation.marks.get(userId) ?? { read: start, delivered: start, changedAt: start };
      const reached = Math.min(upTo, lastMessageFor(conversation, userId)?.timestamp ?? 0);
      if (reached <= marks[kind]) return false;
      conversation.marks.set(userId, { ...marks, [kind]: reached, changedAt: store.now() });
      return true;
    },
  };
});
