import { MsgType, SYSTEM_MEMBER } from '../im/constants';
import { tellOfMessage } from './messageNotices';

const shown: string[] = [];
const phone = { isAway: true };

jest.mock('../native/push', () => ({
  needsOwnNotices: () => phone.isAway,
  showNotice: async (_subject: string, { title, alert }: { title: string; alert: string }) => void shown.push(`${title}｜${alert}`),
}));

const memberInfo = [
  { id: 'u1', name: '王静' },
  { id: 'u2', name: '李明' },
];
const chats: Record<string, object> = {
  group: { isGroup: true, isNamed: true, name: '教研组', members: ['u1', 'u2'], memberInfo },
  chat: { members: ['u1', 'u2'], memberInfo },
  muted: { members: ['u1', 'u2'], memberInfo, muted: true },
  friends: { isSys: true, name: '新的朋友', members: [SYSTEM_MEMBER, 'u1'] },
};

beforeEach(() => {
  shown.length = 0;
  phone.isAway = true;
  globalThis.userInfo = { userId: 'u1' } as typeof userInfo;
  globalThis.velkuIM = { IMClient: { getConversation: async (id: string) => chats[id] } } as unknown as typeof velkuIM;
});

const tell = (chat: string, type = MsgType.TEXT, { from = 'u2', text = '三点开会' } = {}) =>
  tellOfMessage({ id: 'm1', type, text, from } as any, chat);

test('a message that comes in while the app is in the background is told of, with who says it in a group', async () => {
  await tell('group');
  await tell('chat', MsgType.IMAGE);
  await tell('muted');
  await tell('chat', MsgType.RECALL);
  phone.isAway = false;
  await tell('chat');
  expect(shown).toEqual(['教研组｜李明：三点开会', '李明｜[图片]']);
});

test('emojis are shown as such, group notices with their words, and nobody is said to say what the platform says', async () => {
  await tell('chat', MsgType.TEXT, { text: '好的/{smile}' });
  await tell('group', MsgType.NOTIFICATION);
  await tell('group', MsgType.SYSTEM, { from: SYSTEM_MEMBER, text: '李明加入了群聊' });
  await tell('friends', MsgType.SYSTEM, { from: SYSTEM_MEMBER, text: '李明请求添加你为好友' });
  expect(shown).toEqual(['李明｜好的🙂', '教研组｜李明：【群公告】三点开会', '教研组｜李明加入了群聊', '新的朋友｜李明请求添加你为好友']);
});
