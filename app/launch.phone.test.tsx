import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type Sandbox, startSandbox } from '../sandbox';
import { receivedReports } from '../sandbox/errorReports';
import { storage } from '../sandbox/objectStorage';
import { PASSWORD } from '../sandbox/school/people';
import { network } from '../scripts/phone/network';

jest.setTimeout(120_000);
configure({ asyncUtilTimeout: 30_000, defaultIncludeHiddenElements: true });

let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: __dirname } });
  network.server = sandbox.url;
  require('./launch');
});

afterAll(() => sandbox.close());

test('somebody logs in', async () => {
  const { App } = require('./App') as typeof import('./App');
  render(<App />);
  fireEvent.press(await screen.findByText('密码登录'));
  await screen.findByText('忘记密码');
  const [phone, password] = screen.getAllByPlaceholderText(/请输入/).slice(-2);
  fireEvent.changeText(phone, sandbox.world.school.people[0].phone);
  fireEvent.changeText(password, PASSWORD);
  fireEvent.press(screen.getAllByText('登录').at(-1)!);
  await screen.findByText('我的好友');
});

test('every route has its screen', () => {
  const { initialRoutes, routesOfStack } = require('./navigation/routeTable') as typeof import('./navigation/routeTable');
  const stacks = Object.keys(initialRoutes) as (keyof typeof initialRoutes)[];
  for (const [route, { load }] of stacks.flatMap((stack) => Object.entries(routesOfStack(stack))))
    expect([route, load()]).toEqual([route, expect.any(Function)]);
});

test('a promise that failed unheard is reported, with what is known of the phone', async () => {
  (globalThis as any).HermesInternal.onUnhandled(0, new Error('lost'));
  await waitFor(() => expect(receivedReports(sandbox.world)).toHaveLength(1));
  expect(receivedReports(sandbox.world)[0]).toMatchObject({
    error: { message: 'lost' },
    deviceInfo: { deviceLocale: expect.any(String) },
  });
});

test('a picture of a chat is stored', async () => {
  const picture = join(__dirname, 'images/icon.png');
  const { File } = require('leancloud-storage/core') as typeof import('leancloud-storage/core');
  await new File('icon.png', { blob: { uri: `file://${picture}` } }).save();
  expect([...storage(sandbox.world).files.values()].map(({ content }) => content)).toEqual([readFileSync(picture)]);
});
