import { randomBytes } from 'node:crypto';
import { perWorld } from '../world';
import { serviceErrors } from './protocol';

export interface Message {
  id: string;
  from: string;
  timestamp: number;
  /** The content as it is sent: a typed message as JSON text, or a plain line. */
  data: string;
  mentionList: string[];
  mentionAll: boolean;
  /** The sender asked to be told when it arrives. */
  receipt: boolean;
  /** The only people who see the message. Used in conversations of the service itself. */
  to?: string[];
  patchedAt?: number;
}

/** The times of the last messages that somebody has read and received. */
interface Marks {
  read: number;
  delivered: number;
  /** When one of the two last changed. */
  changedAt: number;
}

export interface Conversation {
  id: string;
  creator: string;
  /** True for conversations of the service itself. Their members are the people who subscribe to them. */
  system: boolean;
  unique: boolean;
  createdAt: number;
  updatedAt: number;
  members: Set<string>;
  /** People who want no notices of it. */
  mutedBy: Set<string>;
  /** People who may not speak. */
  silenced: Set<string>;
  /** People who may not come back. */
  blocked: Set<string>;
  /** The name and everything that the app keeps with a conversation. */
  attributes: Record<string, any>;
  /** What the links still say after the storage side has written, until somebody changes the conversation on a link. */
  cached?: Pick<Conversation, 'creator' | 'updatedAt' | 'attributes'>;
  /** Oldest first. */
  messages: Message[];
  marks: Map<string, Marks>;
}

const KEPT = 183 * 24 * 3_600_000;

export const newId = () => randomBytes(12).toString('hex');

/** Stores all conversations, and finds those of one person quickly. */
export const conversations = perWorld(() => {
  const all = new Map<string, Conversation>();
  const byMember = new Map<string, Set<Conversation>>();
  const byMembers = new Map<string, Conversation>();
  const dissolved: Conversation[] = [];
  let last = 0;

  const keyOf = (members: Iterable<string>) => [...members].sort().join('\n');
  const ownOf = (userId: string) => {
    if (!byMember.has(userId)) byMember.set(userId, new Set());
    return byMember.get(userId)!;
  };

  return {
    all,
    /** A clock that never gives the same time twice, so that messages can be ordered by it. */
    now: () => (last = Math.max(Date.now(), last + 1)),
    /** The conversations in which somebody is a member or has got a message of the service. */
    of: (userId: string): ReadonlySet<Conversation> => ownOf(userId),
    reach: (conversation: Conversation, userId: string) => void ownOf(userId).add(conversation),
    find: (id: string) => all.get(id),
    get(id: string) {
      const conversation = all.get(id);
      if (!conversation) throw serviceErrors.conversationNotFound();
      return conversation;
    },
    /** The `unique` conversation of exactly these people. */
    ofExactly: (members: Iterable<string>) => byMembers.get(keyOf(members)),
    add(conversation: Conversation) {
      all.set(conversation.id, conversation);
      if (conversation.unique) byMembers.set(keyOf(conversation.members), conversation);
      for (const member of conversation.members) ownOf(member).add(conversation);
    },
    /** All conversations as the links know them. */
    cached: () => [...all.values(), ...dissolved].map((conversation) => ({ ...conversation, ...conversation.cached })),
    /** Removes a conversation on the storage side, which the links don't see either. */
    dissolve(conversation: Conversation) {
      this.remove(conversation);
      dissolved.push(conversation);
    },
    remove(conversation: Conversation) {
      all.delete(conversation.id);
      for (const [key, value] of byMembers) if (value === conversation) byMembers.delete(key);
      for (const own of byMember.values()) own.delete(conversation);
    },
    /** Deletes conversations in which nobody has written for half a year. */
    removeSilent() {
      const since = Date.now() - KEPT;
      for (const conversation of all.values())
        if (!conversation.system && (conversation.messages.at(-1)?.timestamp ?? conversation.createdAt) < since) this.remove(conversation);
    },
    join(conversation: Conversation, userId: string, at: number) {
      conversation.members.add(userId);
      conversation.updatedAt = this.now();
      conversation.cached = undefined;
      conversation.marks.set(userId, { read: at, delivered: at, changedAt: at });
      ownOf(userId).add(conversation);
    },
    leave(conversation: Conversation, userId: string) {
      conversation.members.delete(userId);
      conversation.updatedAt = this.now();
      conversation.cached = undefined;
      conversation.marks.delete(userId);
      ownOf(userId).delete(conversation);
    },
  };
});
