import { control } from '../../../sandbox/control';
import { connectSandbox } from '../../../sandbox/inProcess';
import { smsCodes } from '../../../sandbox/smsCodes';
import { ConversationUtils } from '../../im/ConversationUtils';
import { FriendApi } from '../../im/FriendApi';
import { IMCStatus } from '../../im/IMConnectionMonitor';
import { ChatLocalDb } from '../../im/store/ChatLocalDb';
import { setNotice } from '../../services/notices/notice';
import { LoginEnded } from '../../services/session/login';
import { StorageHelper } from '../../services/session/StorageHelper';
import { UserStatus } from '../../services/session/userInfo';
import { fetchAll } from '../../stores/messengerEvents';
import { UserApi } from './api';
import { askAtStart, resumeAtStart, resumeSession } from './resumeSession';
import { SessionService } from './SessionService';

const PHONE = '13800138001';
let shown: string[];
let sandbox: ReturnType<typeof connectSandbox>;

beforeEach(async () => {
  shown = [];
  setNotice({ text: (message) => void shown.push(message), fail: () => {}, loading: () => () => {}, alert: () => {} });
  globalThis.errorReport = async () => {};
  globalThis.userInfo = null;
  globalThis.velkuIM = { IMClient: null, init() {}, close() {} } as typeof velkuIM;
  await StorageHelper.clear();
  await StorageHelper.set('buildType', BuildType);
  sandbox = connectSandbox();
});

test.each([
  [UserStatus.Activated, 'MainStack', true],
  [UserStatus.UnActivated, 'AccountStack', false],
  [UserStatus.UnFinished, 'AccountStack', false],
  [UserStatus.Freeze, 'AccountStack', true],
])('a stored login of a user with the status %s', async (status, entered, kept) => {
  const { token } = await sandbox.signIn(1);
  sandbox.world.school.people[0].status = status;
  await StorageHelper.set('loginInfo', { token });
  expect(await resumeSession()).toBe(entered);
  expect(await StorageHelper.get('loginInfo')).toEqual(kept ? { token } : null);
});

test('whoever left the organisation that they worked for goes on in another', async () => {
  await sandbox.signIn(1);
  await StorageHelper.setMany({ tenantId: 'left', orgId: 'left' });
  expect(await resumeSession()).toBe('MainStack');
  expect(remarksList).toEqual(await FriendApi.getRemarks());
  expect(shown).toEqual([]);
});

test('whoever has left their only institution is let in, and belongs nowhere', async () => {
  await sandbox.signIn(1);
  await resumeSession();
  sandbox.world.school.positions = [];
  expect(await resumeSession()).toBe('MainStack');
  expect(await StorageHelper.getMany(['tenants', 'tenantId', 'orgId'])).toEqual({ tenants: [], tenantId: null, orgId: null });
});

test.each([
  ['does not answer', 'user/env', { drop: true }],
  ['fails', 'user/env', { status: 500 }],
  ['answers with the page of a Wi-Fi', 'user/env', { status: 200, body: '<html>' }],
])('a start while the service %s keeps the login', async (_, path, failure) => {
  const login = await sandbox.signIn(1);
  await StorageHelper.set('loginInfo', login);
  control(sandbox.world).failures.push({ path, status: 500, body: {}, times: 1, ...failure });
  expect(await resumeSession()).toBeUndefined();
  expect(await StorageHelper.get('loginInfo')).toEqual(login);
  expect(await resumeSession()).toBe('MainStack');
});

test('without the remarks people bear their own names, and the messenger asks for them again', async () => {
  await StorageHelper.set('loginInfo', await sandbox.signIn(1));
  globalThis.remarksList = undefined;
  control(sandbox.world).failures.push({ path: 'remark', status: 500, body: {}, times: 1 });
  expect(await resumeSession()).toBe('MainStack');
  expect(remarksList).toBeUndefined();
  jest.spyOn(ChatLocalDb, 'fetchList').mockResolvedValueOnce([]);
  await fetchAll({ getConversationsFromLocal: async () => {} });
  while (!remarksList) await new Promise(setImmediate);
  expect(remarksList).toEqual(await FriendApi.getRemarks());
});

test('a start with an expired login ends on the login page', async () => {
  await StorageHelper.set('loginInfo', { token: 'old' });
  expect(await resumeSession()).toBe('AccountStack');
});

test('a window that Android makes later is not told what held at the start', async () => {
  askAtStart();
  expect(await resumeAtStart()).toBe('AccountStack');
  await StorageHelper.set('loginInfo', await sandbox.signIn(1));
  expect(await resumeAtStart()).toBe('MainStack');
});

test('a phone that can store nothing more at the start still lets its user in', async () => {
  await sandbox.signIn(1);
  jest.spyOn(StorageHelper, 'set').mockRejectedValueOnce(new Error('disk is full'));
  expect(await resumeSession()).toBe('MainStack');
});

test('a build of another type starts from nothing', async () => {
  await StorageHelper.setMany({ buildType: 'debug', baseUrl: 'http://old.example', loginInfo: await sandbox.signIn(1) });
  expect(await resumeSession()).toBe('AccountStack');
  expect(await StorageHelper.getMany(['buildType', 'baseUrl', 'loginInfo'])).toEqual({
    buildType: BuildType,
    baseUrl: null,
    loginInfo: null,
  });
});

test('a login that outlived a deleted app is gone at the first start of the new one', async () => {
  await StorageHelper.delete('buildType');
  await sandbox.signIn(1);
  expect(await resumeSession()).toBe('AccountStack');
  expect(await StorageHelper.get('loginInfo')).toBeNull();
});

test('a login that fails after its token arrived leaves nothing, and the same code logs in again', async () => {
  await UserApi.getVerifyCode(PHONE, 'login');
  const logIn = () => UserApi.loginBySmsCode(PHONE, smsCodes(sandbox.world).sent[0].code);
  control(sandbox.world).failures.push({ path: 'user/env', status: 500, body: {}, times: 1 });
  await expect(SessionService.open(logIn)).rejects.toThrow();
  expect(await StorageHelper.getMany(['loginInfo', 'tenants', 'userInfo'])).toEqual({ loginInfo: null, tenants: null, userInfo: null });
  expect(userInfo).toBeNull();

  await SessionService.open(logIn);
  expect(userInfo).toMatchObject({ userId: 'u0001', phone: PHONE });
});

test.each(['user/login', 'user/env'])('a web page in place of the answer to %s is no login', async (path) => {
  control(sandbox.world).failures.push({ path, status: 200, body: '<html>', times: 1 });
  await expect(SessionService.open(() => UserApi.login(PHONE, 'Teacher123'))).rejects.toThrow();
  expect([userInfo, await StorageHelper.get('loginInfo')]).toEqual([null, null]);
});

test('a login waits until the last user is gone', async () => {
  void SessionService.forget();
  await SessionService.open(() => UserApi.login(PHONE, 'Teacher123'));
  expect(await StorageHelper.get('loginInfo')).toEqual({ token: expect.any(String) });
});

test('an answer about the last person comes too late for the next one', async () => {
  await sandbox.signIn(1);
  const { answerRequest } = globalThis;
  let arrive = () => {};
  const late = new Promise<void>((resolve) => (arrive = resolve));
  const answer = (globalThis.answerRequest = jest.fn((config) => answerRequest(config).finally(() => late)));
  const asked = UserApi.verifyLoginStatus();
  while (!answer.mock.calls.length) await new Promise(setImmediate);
  globalThis.answerRequest = answerRequest;
  await SessionService.forget();
  await sandbox.signIn(2);
  await UserApi.verifyLoginStatus();
  arrive();
  await expect(asked).rejects.toThrow(LoginEnded);
  expect([userInfo, await StorageHelper.get('userInfo')]).toEqual([1, 1].map(() => expect.objectContaining({ phone: '13800138002' })));
});

test('whoever logs in next has no link before their own client is there', async () => {
  globalThis.IMCurrentStatus = IMCStatus.SUCCESS;
  await SessionService.forget();
  await expect(ConversationUtils.getConversationById('chat-1')).rejects.toThrow('网络开小差了，请稍后再试');
});

test('a logout that the server refuses changes nothing', async () => {
  await SessionService.open(() => UserApi.login(PHONE, 'Teacher123'));
  const { answerRequest } = globalThis;
  globalThis.answerRequest = () => Promise.reject(new Error('offline'));
  await expect(SessionService.logout(true)).rejects.toThrow('offline');
  expect(await StorageHelper.get('loginInfo')).not.toBeNull();
  expect(userInfo).not.toBeNull();

  globalThis.answerRequest = answerRequest;
  await SessionService.logout(true);
  expect(await StorageHelper.get('loginInfo')).toBeNull();
});
