import { MsgType } from '../../app/im/constants';

/** Values as JSON text, because some of them exist in no other form. */
const VALUES = [
  '"__proto__"',
  '"__defineGetter__"',
  '"constructor"',
  '{"toString":1}',
  '{"toString":1,"valueOf":1}',
  '{"__proto__":{"id":"u0001","name":1}}',
  '{"__type":"Date","iso":{"toString":1}}',
  `${'['.repeat(1000)}${']'.repeat(1000)}`,
  `${'{"a":'.repeat(1000)}1${'}'.repeat(1000)}`,
  '[[null]]',
  '[{"id":{"toString":1}},5,null]',
  '{}',
  '[]',
  'null',
  'true',
  '-1',
  '1e999',
  '""',
  '"\\u0000"',
  '"\\ud83d"',
  '"javascript:alert(1)"',
];

const MESSAGE_FIELDS = [
  ...['_lctext', '_lcattrs', '_lcfile', 'text', 'isActive', 'tavroId', 'verification', 'groupConvId', 'userInfo', 'state', 'laterType'],
  ...['conversationId', 'messageId', 'laterContent', 'workType', 'isRead', 'isDelete', 'viewMessage', 'actionMessage'],
  ...['id', 'cid', 'from', 'type', 'timestamp', 'content', '__proto__', 'toJSON'],
];

const ATTRIBUTES = [
  ...['name', 'memberInfo', 'isGroup', 'isNamed', 'isSys', 'orgInfo', 'rmConversationMembers', 'needVerify', 'isMutedAll', 'managers'],
  ...['onlyManagersPermission', 'refresh', 'requestUserList', 'isInverted'],
  ...['id', 'members', 'lastMessage', 'lastMessageAt', 'unreadMessagesCount', 'mentioned', 'expiredAt', 'msg', '__proto__', 'get'],
];

/** What other people's own programs may send, and no phone of ours does. The same seed always gives the same. */
export function malformed(seed = 1) {
  let state = seed;
  const next = (count: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % count;
  };
  const any = <Item>(items: Item[]) => items[next(items.length)];
  const some = (fields: string[]) => fields.filter(() => next(3) === 0).map((field) => `"${field}":${any(VALUES)}`);
  const types = Object.values(MsgType).filter((type) => typeof type === 'number');

  return {
    /** The content of a message. */
    content: () => (next(10) ? `{${[`"_lctype":${next(5) ? any(types) : any(VALUES)}`, ...some(MESSAGE_FIELDS)]}}` : any(VALUES)),
    /** What a conversation says about itself. */
    attributes: (): Record<string, unknown> => JSON.parse(`{${some(ATTRIBUTES)}}`),
  };
}
