import { BinaryMessage, Message, MessageParser, RecalledMessage, TextMessage } from 'leancloud-realtime/im';
import { constructMessage, SendStatus } from './chatModel';
import { MsgType, SYSTEM_MEMBER } from './constants';
import { GroupVerifyMessage, NotificationMessage, WorkRemindMessage } from './messages';
import { normaliseMessage } from './normaliseMessage';
import { TypedMessagesPlugin } from './sdk';

const SENDER = 'u0002';
const SERVICE = { system: true, members: [] as string[] };
const SENT_AT = new Date('2027-01-05T08:30:00Z');

const parser = new MessageParser({
  messageClasses: [Message, BinaryMessage as any, RecalledMessage, TextMessage, ...TypedMessagesPlugin.messageClasses!],
});
parser.register([GroupVerifyMessage, NotificationMessage, WorkRemindMessage]);

/** A message as it comes in over the wire. */
async function receive(content: string | object, from = SENDER, place = SERVICE) {
  const message = await parser.parse<Message>(typeof content === 'string' ? content : JSON.stringify(content));
  return normaliseMessage(Object.assign(message, { id: 'm1', cid: 'c1', from, timestamp: SENT_AT }), place);
}

const file = (type: MsgType, metaData: object) => ({ _lctype: type, _lcfile: { objId: 'f1', url: 'https://files/1', metaData } });

const bubbles: [string, string | object, object][] = [
  ['a document that cannot be read', { _lctype: -6, _lcfile: {} }, { type: 'file', content: { fileName: '未命名文件', size: 0, uri: '' } }],
  ['a text', { _lctype: -1, _lctext: '你好' }, { type: 'text', content: '你好' }],
  ['a line of the service', '"王静加入了群聊"', { type: 'system', content: '王静加入了群聊' }],
  ['a line that reads like a number', '2027', { type: 'system', content: '2027' }],
  ['a picture', file(-2, { width: 30, height: 20 }), { type: 'image', content: { uri: 'https://files/1', width: 30, height: 20 } }],
  ['a recording', file(-3, { length: 7 }), { type: 'voice', content: { uri: 'https://files/1', length: 7 } }],
  [
    'a film',
    file(-4, { width: 30, height: 20, poster: 'https://files/2' }),
    { type: 'video', content: { uri: 'https://files/1', width: 30, height: 20, poster: 'https://files/2' } },
  ],
  [
    'a document',
    file(-6, { name: '教案.docx', size: 2048 }),
    { type: 'file', content: { fileName: '教案.docx', size: 2048, uri: 'https://files/1' } },
  ],
  [
    'a notice of the group',
    { _lctype: 3, text: '周五放假', isActive: true, tavroId: 'n1' },
    { type: 'notification', content: '周五放假', tavroId: 'n1' },
  ],
  [
    'a file without a name',
    { _lctype: MsgType.FILE, _lcfile: { url: 'https://files/1', metaData: {} } },
    { type: 'file', content: { fileName: '未命名文件' } },
  ],
  ['a message that was taken back', { _lctype: -127 }, { type: 'system', content: '李明撤回了一条消息' }],
];

test.each(bubbles)('%s becomes a bubble', async (_, content, bubble) => {
  const from = typeof content === 'string' ? SYSTEM_MEMBER : SENDER;
  const message = await receive(content, from);
  expect(constructMessage({ ...message, chatInfo: { id: SENDER, nickName: '李明' } })).toMatchObject({
    ...bubble,
    id: 'm1',
    targetId: from,
    time: String(SENT_AT.getTime()),
    sendStatus: SendStatus.sendSuccess,
  });
});

test('requests and work notices keep their fields and have no bubble', async () => {
  const request = { verification: '我是马晓燕', groupConvId: 'g1', userInfo: { id: 'u0013', name: '马晓燕' }, state: 0 };
  const message = await receive({ _lctype: MsgType.GROUP_VERIFY, ...request });
  expect(message).toMatchObject({ type: MsgType.GROUP_VERIFY, ...request });
  expect(constructMessage({ ...message, chatInfo: { id: SENDER } })).toBeUndefined();
});

test.each([
  ['甲、乙', ['甲、乙']],
  [
    ['甲', '乙'],
    ['甲', '乙'],
  ],
  [undefined, []],
])('the lines of a work notice are a list, though %j was sent', async (alert, lines) => {
  for (const from of [SENDER, SYSTEM_MEMBER])
    expect((await receive({ _lctype: MsgType.WORK_REMIND, viewMessage: { title: '审批', alert } }, from)).viewMessage?.alert).toEqual(
      lines,
    );
});

test('what the system member sends says itself where it belongs only in system conversations, and is a line among people', async () => {
  const content = { _lctype: MsgType.NOTIFICATION, text: '公告', cid: 'elsewhere' };
  const saidIn = async (members: string[], system = false) => {
    const { cid, type } = await receive(content, SYSTEM_MEMBER, { system, members });
    return [cid, type];
  };
  expect(await saidIn([], true)).toEqual(['elsewhere', MsgType.NOTIFICATION]);
  expect(await saidIn([SYSTEM_MEMBER, SENDER])).toEqual(['c1', MsgType.NOTIFICATION]);
  expect(await saidIn([SENDER, 'u0003'])).toEqual(['c1', MsgType.SYSTEM]);
  expect((await receive(content)).cid).toBe('c1');
});

test.each(['"你已被移出群聊"', { _lctype: MsgType.SYSTEM, text: '你已被移出群聊' }])(
  '%j of a person is no line of the service',
  async (line) => {
    expect(await receive(line)).toMatchObject({ type: MsgType.TEXT, text: '你已被移出群聊' });
  },
);

test('only the sender’s own phone takes a message for the one that waits there under its id', async () => {
  const content = { _lctype: MsgType.TEXT, _lctext: '你好', _lcattrs: { localId: 'l1' } };
  globalThis.userInfo = { userId: SENDER } as typeof userInfo;
  expect((await receive(content)).localId).toBe('l1');
  for (const from of ['u0003', SYSTEM_MEMBER]) expect((await receive(content, from)).localId).toBeUndefined();
});

test.each([
  ['a text', { _lctype: MsgType.TEXT, _lctext: null }, { text: '' }],
  ['a text', { _lctype: MsgType.TEXT, _lctext: { a: 1 }, _lcattrs: 5 }, { text: '{"a":1}' }],
  ['a picture', file(-2, { width: '宽', height: {}, size: '2048' }), { width: 0, height: 0, size: 2048 }],
  ['a picture', { _lctype: MsgType.IMAGE, _lcfile: 5 }, { url: '' }],
  [
    'a request',
    { _lctype: MsgType.GROUP_VERIFY, verification: null, groupConvId: 5, userInfo: { id: 'u1', name: { 姓: '王' } } },
    { verification: '', groupConvId: '5', userInfo: { id: 'u1', name: '{"姓":"王"}' } },
  ],
  ['a request', { _lctype: MsgType.GROUP_VERIFY }, { userInfo: { id: '', name: '' } }],
  [
    'a work notice',
    { _lctype: MsgType.WORK_REMIND, viewMessage: 5, actionMessage: null },
    { viewMessage: { alert: [] }, actionMessage: {} },
  ],
])('%s gets its shape, though %j was sent', async (_, content, shaped) => {
  expect(await receive(content)).toMatchObject(shaped);
});
