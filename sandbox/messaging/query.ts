import type { Conversation } from './conversations';
import { lastMessageFor } from './history';

const PAGE = 10;
const MAX_PAGE = 1000;
const WITH_LAST_MESSAGE = 2;

interface ConversationQuery {
  where?: { data: string };
  sort?: string;
  skip?: number;
  limit?: number;
  flag?: number;
}

const asDate = (time: number) => ({ __type: 'Date', iso: new Date(time).toISOString() });

/** The value of a field, by the name that queries use. */
function fieldOf(conversation: Conversation, userId: string, key: string): unknown {
  const { id, creator, members, mutedBy, system, createdAt, updatedAt, attributes, messages } = conversation;
  switch (key) {
    case 'objectId':
      return id;
    case 'c':
      return creator;
    case 'm':
      return [...members];
    case 'mu':
      return [...mutedBy];
    case 'sys':
      return system;
    case 'joined':
      return members.has(userId);
    case 'lm':
      return messages.at(-1)?.timestamp;
    case 'createdAt':
      return createdAt;
    case 'updatedAt':
      return updatedAt;
    default:
      return key.split('.').reduce<any>((value, part) => value?.[part], attributes);
  }
}

const comparable = (value: any) => (value?.__type === 'Date' ? Date.parse(value.iso) : value);
const same = (left: unknown, right: unknown) => comparable(left) === comparable(right);
const equals = (value: unknown, wanted: unknown) => (Array.isArray(value) ? value.some((item) => same(item, wanted)) : same(value, wanted));

/** Text between \Q and \E is searched for literally. */
const toRegExp = (source: string, options = '') =>
  new RegExp(
    source.replace(/\\Q([\s\S]*?)\\E/g, (_, text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')),
    options,
  );

const operators: Record<string, (value: any, wanted: any, condition: any) => boolean> = {
  $ne: (value, wanted) => !equals(value, wanted),
  $in: (value, wanted: unknown[]) => wanted.some((item) => equals(value, item)),
  $nin: (value, wanted: unknown[]) => !wanted.some((item) => equals(value, item)),
  $all: (value, wanted: unknown[]) => Array.isArray(value) && wanted.every((item) => value.includes(item)),
  $size: (value, wanted) => Array.isArray(value) && value.length === wanted,
  $exists: (value, wanted) => (value !== undefined) === wanted,
  $lt: (value, wanted) => value < comparable(wanted),
  $lte: (value, wanted) => value <= comparable(wanted),
  $gt: (value, wanted) => value > comparable(wanted),
  $gte: (value, wanted) => value >= comparable(wanted),
  $regex: (value, wanted, { $options }) => typeof value === 'string' && toRegExp(wanted, $options).test(value),
  $options: () => true,
};

function matches(conversation: Conversation, userId: string, where: Record<string, any>): boolean {
  return Object.entries(where).every(([key, condition]) => {
    if (key === '$and') return condition.every((part: object) => matches(conversation, userId, part));
    if (key === '$or') return condition.some((part: object) => matches(conversation, userId, part));
    const value = fieldOf(conversation, userId, key);
    const named = condition && typeof condition === 'object' ? Object.keys(condition).filter((name) => name in operators) : [];
    if (!named.length) return equals(value, condition);
    return named.every((name) => operators[name](value, condition[name], condition));
  });
}

/** A conversation in the service's format. Only its members get the last message. */
export function describe(conversation: Conversation, userId: string, withLastMessage: boolean) {
  const { id, creator, system, unique, createdAt, updatedAt, members, mutedBy, attributes } = conversation;
  const reads = members.has(userId) || system;
  const last = reads ? lastMessageFor(conversation, userId) : undefined;
  return {
    ...attributes,
    objectId: id,
    c: creator,
    m: system ? [] : [...members],
    mu: [...mutedBy],
    muted: mutedBy.has(userId),
    sys: system,
    unique,
    createdAt: new Date(createdAt).toISOString(),
    updatedAt: new Date(updatedAt).toISOString(),
    ...(last && { lm: asDate(last.timestamp) }),
    ...(last &&
      withLastMessage && {
        msg: last.data,
        msg_from: last.from,
        msg_mid: last.id,
        msg_timestamp: last.timestamp,
        patch_timestamp: last.patchedAt,
      }),
  };
}

export function findConversations(all: Iterable<Conversation>, userId: string, query: ConversationQuery) {
  const { where, sort = '-lm', skip = 0, limit = PAGE, flag = 0 } = query;
  const conditions = JSON.parse(where?.data || '{}');
  const found = [...all].filter((conversation) => matches(conversation, userId, conditions));
  for (const key of sort.split(',').reverse()) {
    const [name, direction] = key.startsWith('-') ? [key.slice(1), -1] : [key, 1];
    const values = new Map(found.map((conversation) => [conversation, (fieldOf(conversation, userId, name) ?? 0) as number]));
    found.sort((left, right) => direction * (values.get(left)! < values.get(right)! ? -1 : Number(values.get(left)! > values.get(right)!)));
  }
  return found
    .slice(skip, skip + Math.min(limit, MAX_PAGE))
    .map((conversation) => describe(conversation, userId, Boolean(flag & WITH_LAST_MESSAGE)));
}
