/** @jest-environment ./sandbox/connectedEnvironment.ts */
import { MsgType } from '../../app/im/constants';
import type { Conversation } from '../../app/im/Conversation';
import { storedConversation } from '../../app/im/storedConversation';
import { startMessaging } from './testPhone';

const [ME, OWNER, MANAGER, MEMBER, STRANGER] = ['u0030', 'u0029', 'u0028', 'u0027', 'u0026'];
const members = [OWNER, MANAGER, MEMBER, ME];

let phone: Awaited<ReturnType<typeof startMessaging>>;

beforeAll(async () => {
  phone = await startMessaging();
  await phone.signIn(ME);
});

afterAll(() => phone.close());

const member = {};
const manager = { managers: [OWNER, MANAGER, ME] };
const helper = { ...manager, onlyManagersPermission: true };

const invite = (group: Conversation) =>
  group.add({ clientIds: [STRANGER], memberInfo: [{ id: STRANGER, name: '曹俊杰' }], invitor: userInfo! });

const speak = (group: Conversation) => group.appSend({ type: MsgType.TEXT, content: '你好' });

const muted = { isMutedAll: true };

test.each<[string, (group: Conversation) => Promise<unknown>, { may: object[]; mayNot: object[] }]>([
  ['name the group', (group) => group.set('name', '新名字'), { may: [helper], mayNot: [member, manager] }],
  ['mute everybody', (group) => group.set('isMutedAll', true), { may: [manager], mayNot: [member] }],
  ['make managers', (group) => group.set('managers', [ME]), { may: [], mayNot: [helper] }],
  ['take the group over', (group) => group.transferOwner(ME), { may: [], mayNot: [helper] }],
  ['dissolve it', (group) => storedConversation(group.id).destroy(), { may: [], mayNot: [helper] }],
  ['remove a member', (group) => group.remove(MEMBER), { may: [helper], mayNot: [member, manager] }],
  ['remove another manager', (group) => group.remove(MANAGER), { may: [], mayNot: [helper] }],
  ['add somebody', invite, { may: [helper], mayNot: [member, manager] }],
  ['speak while everybody is muted', speak, { may: [{ ...manager, ...muted }], mayNot: [{ ...member, ...muted }] }],
])('who may %s', async (_, act, { may, mayNot }) => {
  const actAs = async (attributes: object) => act(await phone.open(phone.people.group({ members, name: '教研组', ...attributes })));
  for (const attributes of may) await actAs(attributes);
  for (const attributes of mayNot) await expect(actAs(attributes)).rejects.toThrow('REJECTED');
});

test('a group that asks its managers lets nobody join alone', async () => {
  const group = phone.people.group({ members: [OWNER], needVerify: true });
  await expect((await phone.open(group)).join()).rejects.toThrow('REJECTED');
  group.attributes.needVerify = false;
  await (await phone.open(group)).join();
  expect(group.members).toContain(ME);
});
