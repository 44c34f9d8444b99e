import { MsgType } from '../im/constants';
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
};

beforeEach(() => {
  shown.length = 0;
  phone.isAway = true;
  globalThis.userInfo = { userId: 'u1' } as typeof userInfo;
  globalThis.velkuIM = { IMClient: { getConversation: async (id: string) => chats[id] } } as unknown as typeof velkuIM;
});

const tell = (chat: string, type = MsgType.TEXT) => tellOfMessage({ id: 'm1', type, text: '三点开会', from: 'u2' } as any, chat);

test('a message that comes in while the app is in the background is told of, with who says it in a group', async () => {
  await tell('group');
  await tell('chat', MsgType.IMAGE);
  await tell('muted');
  await tell('chat', MsgType.RECALL);
  phone.isAway = false;
  await tell('chat');
  expect(shown).toEqual(['教研组｜李明：三点开会', '李明｜[图片]']);
});
