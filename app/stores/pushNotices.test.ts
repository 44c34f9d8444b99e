import { runInAction } from 'mobx';
import { setRoutes } from '../navigation/routeTable';
import { routes } from '../routes';
import { IMStore } from './IMStore';
import { dropWaitingNotices, openNotice } from './pushNotices';

setRoutes(routes);

const steps: string[] = [];
async function read() {
  steps.push('read');
}
const chats = [
  { id: 'c1', members: ['u1', 'u2'], read },
  { id: 'of others', members: ['u2', 'u3'], read },
  { id: 'org', system: true, creator: 'org', read },
];

jest.mock('leancloud-storage/core', () => ({ Cloud: { run: async (name: string) => void steps.push(name) } }));
jest.mock('../im/ConversationUtils', () => ({
  ConversationUtils: {
    getConversationById: async (id: string) => (steps.push(`find ${id}`), chats.find((chat) => chat.id === id)),
  },
}));
jest.mock('../navigation/NavigationService', () => ({ navigate: (name: string) => void steps.push(`open ${name}`) }));
jest.mock('./openChat', () => ({ openConversation: ({ id }: { id: string }) => void steps.push(`open ${id}`) }));
jest.mock('./IMStore', () => ({ IMStore: require('mobx').observable({ isInitializing: true }) }));

const startSession = () => runInAction(() => (IMStore.isInitializing = false));

beforeEach(() => {
  steps.length = 0;
  globalThis.velkuIM = { IMClient: { getJoined: async () => new Set() } } as unknown as typeof velkuIM;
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
  [
    'for somebody else who used this phone opens nothing',
    { screen: 'ChatScreen', params: '{"conversationId":"of others"}' },
    ['find of others'],
  ],
  ...['AccountStack', 'MainStack', 'MainBottomTab', 'CodeLoginScreen', 'toString'].map(
    (screen): [string, { screen: string; params: string }, string[]] => [
      `that names ${screen} opens nothing`,
      { screen, params: '{"conversationId":"c1"}' },
      ['find c1', 'read'],
    ],
  ),
  [
    'of an organisation that the user has left opens nothing',
    { screen: 'OrgMessageListScreen', params: '{"conversationId":"org"}' },
    ['find org'],
  ],
])('a notice %s', async (_title, notice, expected) => {
  startSession();
  await openNotice(notice);
  expect(steps).toEqual(expected);
});
