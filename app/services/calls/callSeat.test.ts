import { connectSandbox } from '../../../sandbox/inProcess';
import * as module from '../../native/callSeat';
import { AppStore } from '../AppStore';
import { setNotice } from '../notices/notice';
import { StorageHelper } from '../session/StorageHelper';
import { addListenerCallVox, registerCallVox, unRegisterCallVox } from './callSeat';

const shown: string[] = [];

beforeEach(async () => {
  shown.length = 0;
  setNotice({ text: (text) => void shown.push(text), fail: () => {}, loading: () => () => {}, alert: (_, text) => void shown.push(text) });
  await StorageHelper.clear();
  const { signIn } = connectSandbox();
  await signIn(1, 't1-o');
});

afterEach(() => {
  jest.restoreAllMocks();
  AppStore.setCallRegistered(false);
});

test('a seat that cannot be signed in says so', async () => {
  await registerCallVox();
  expect(shown).toEqual(['签入失败，请重试']);
  expect(AppStore.isSignLoading).toBe(false);
});

test('without a number in the organisation there is nothing to sign in', async () => {
  await connectSandbox().signIn(25, 't2-o');
  await registerCallVox();
  expect(shown).toEqual(['当前机构您没有绑定外呼号码，请你先绑定外呼号码后再使用']);
  expect(AppStore.isSignLoading).toBe(false);
});

test('a sign-in on its way is given up with the organisation that it was for', async () => {
  const registerSip = jest.spyOn(module, 'registerSip').mockResolvedValue();
  const signIn = registerCallVox();
  await unRegisterCallVox();
  await signIn;
  expect(registerSip).not.toHaveBeenCalled();
  expect(AppStore.isSignLoading).toBe(false);
});

test('a call that outlives its seat is not ended by the next sign-in', async () => {
  const registerSip = jest.spyOn(module, 'registerSip').mockResolvedValue();
  jest.spyOn(module, 'isBusy').mockReturnValue(true);
  await registerCallVox();
  expect(registerSip).not.toHaveBeenCalled();
  expect([AppStore.isSignLoading, shown]).toEqual([false, ['正在通话中，请结束后再签入']]);
});

test('a call that comes in while another organisation is looked at goes on', async () => {
  jest.spyOn(module, 'registerSip').mockResolvedValue();
  const addListener = jest.spyOn(module, 'addListener').mockReturnValue();
  const hangUp = jest.spyOn(module, 'hangUp');
  addListenerCallVox();
  await registerCallVox();
  const { onRegistrationOk, onIncomingCallReceived } = addListener.mock.lastCall![0];
  onRegistrationOk();
  await StorageHelper.setMany({ tenantId: 't1', orgId: 't1-o-2' });
  onIncomingCallReceived();
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect([AppStore.isCallRegistered, hangUp.mock.calls.length, shown]).toEqual([true, 0, []]);
});

test('only a sign-in that the user asked for is confirmed', async () => {
  const addListener = jest.spyOn(module, 'addListener').mockReturnValue();
  addListenerCallVox();
  const { onRegistrationOk } = addListener.mock.lastCall![0];
  AppStore.setIsSigned(true);
  onRegistrationOk();
  onRegistrationOk();
  expect(shown).toEqual(['签入成功']);
  expect(AppStore.isCallRegistered).toBe(true);
});
