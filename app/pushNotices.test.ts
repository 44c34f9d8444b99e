import { runInAction } from 'mobx';
import { dropWaitingNotices, openNotice } from './pushNotices';
import { IMStore } from './stores/IMStore';

const steps: string[] = [];
const chat = { id: 'c1', read: async () => void steps.push('read') };

jest.mock('leancloud-storage/core', () => ({ Cloud: { run: async (name: string) => void steps.push(name) } }));
jest.mock('./im/ConversationUtils', () => ({
  ConversationUtils: {
    getConversationById: async (id: string) => (steps.push(`find ${id}`), id === 'c1' ? chat : undefined),
  },
}));
jest.mock('./navigation/NavigationService', () => ({ navigate: (name: string) => void steps.push(`open ${name}`) }));
jest.mock('./stores/openChat', () => ({ openConversation: ({ id }: typeof chat) => void steps.push(`open ${id}`) }));
jest.mock('./stores/IMStore', () => ({ IMStore: require('mobx').observable({ isInitializing: true }) }));

const startSession = () => runInAction(() => (IMStore.isInitializing = false));

beforeEach(() => {
  steps.length = 0;
  globalThis.velkuIM = { IMClient: {} } as typeof velkuIM;
  globalThis.userInfo = { userId: 'u1' } as typeof userInfo;
});

test('a notice waits for the session; then its chat is marked as read and opens', async () => {
  const opened = openNotice({ screen: 'ChatScreen', params: '{"conversationId":"c1","creator":"isLaterRemind"}' });
  await Promise.resolve();
  expect(steps).toEqual([]);
  startSession();
  await opened;
  expect(steps).toEqual(['closeRemindWindow', 'find c1', 'read', 'open c1']);
});

test('a notice that still waits at the logout opens for nobody', async () => {
  runInAction(() => (IMStore.isInitializing = true));
  const opened = openNotice({ screen: 'ChatScreen', params: '{"conversationId":"c1"}' });
  dropWaitingNotices();
  startSession();
  await expect(opened).rejects.toThrow();
  expect(steps).toEqual([]);
});

test.each([
  ['without parameters opens nothing', { screen: 'ChatScreen', params: {} }, []],
  ['without a screen is only marked as read', { params: '{"conversationId":"c1"}' }, ['find c1', 'read']],
  [
    'of a chat that is gone opens the list',
    { screen: 'ChatScreen', params: '{"conversationId":"c2"}' },
    ['find c2', 'open ChatHomeScreen'],
  ],
])('a notice %s', async (_title, notice, expected) => {
  startSession();
  await openNotice(notice);
  expect(steps).toEqual(expected);
});
