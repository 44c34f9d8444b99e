/** @jest-environment ./sandbox/connectedEnvironment.ts */
import { startMessaging } from './testPhone';

let phone: Awaited<ReturnType<typeof startMessaging>>;

beforeAll(async () => {
  phone = await startMessaging();
});

afterAll(() => phone.close());

test('a text is sent once and stays in the history', async () => {
  const client = await phone.signIn('u0001');
  const chat = await client.createConversation({ members: ['u0002'] });
  const sent = await chat.appSend({ type: -1, content: '你好' });
  expect(sent).toMatchObject({ text: '你好', from: 'u0001', status: 'sent' });
  expect(await chat.queryMessages()).toEqual([sent]);
});
