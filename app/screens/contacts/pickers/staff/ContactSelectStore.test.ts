import { connectSandbox } from '../../../../../sandbox/inProcess';
import { InfoLibApi } from '../../../../services/parents/InfoLibApi';
import { ModalAlert } from '../../../../ui/dialogs/ModalAlert';
import { type ContactSelectParams, ContactSelectStore } from './ContactSelectStore';
import { EntryOrResignationContactStore } from './EntryOrResignationContactStore';

jest.mock('../../../../ui/dialogs/ModalAlert', () => ({ ModalAlert: jest.fn(({ onPress }) => onPress()) }));

const { signIn } = connectSandbox();

beforeAll(() => signIn(1));

afterEach(() => jest.clearAllMocks());

async function open(params: ContactSelectParams, Store = ContactSelectStore) {
  const callBack = jest.fn();
  const store = new Store({ callBack, ...params });
  await store.initData();
  return { store, callBack };
}

const people = (...userIds: string[]) => userIds.map((userId) => ({ userId }));
const idsOf = (chosen: { userId: string }[] = []) => chosen.map(({ userId }) => userId);

/** u0005 works in two departments. */
test.each([
  ['several, in the order of the list', {}, ['u0005', 'u0003'], ['u0003', 'u0005'], 2],
  ['whom they were given, without those who have left', { selectedContacts: people('u0005', 'left') }, [], ['u0005'], 1],
  ['the last one where only one can be chosen', { limitNum: 1, selectedContacts: people('u0003') }, ['u0005'], ['u0005'], 1],
  ['nobody once the only one is tapped again', { limitNum: 1, selectedContacts: people('u0003') }, ['u0003'], [], 0],
  ['no more than the limit', { limitNum: 2 }, ['u0002', 'u0003', 'u0004'], ['u0002', 'u0003'], 2],
  [
    'nobody whom another screen has chosen for good, who counts all the same',
    { limitNum: 2, originCopyContacts: people('u0002'), selectedContacts: people('u0002', 'u0003') },
    ['u0005'],
    ['u0003'],
    2,
  ],
])('hands back %s', async (_, params, taps, result, count) => {
  const { store, callBack } = await open(params);
  taps.forEach(store.changeSelected);
  expect(store.count).toBe(count);
  store.onConfirm();
  expect(callBack.mock.calls).toEqual([[result.length ? expect.any(Array) : undefined]]);
  expect(idsOf(callBack.mock.calls[0][0])).toEqual(result);
});

test('everybody is chosen and dropped at once, but for those who are chosen for good', async () => {
  const { store, callBack } = await open({ originCopyContacts: people('u0005') });
  store.allSelect();
  expect([store.isAllSelect, store.count]).toEqual([true, store.staff.length]);
  store.onConfirm();
  expect(idsOf(callBack.mock.calls[0][0])).toEqual(idsOf(store.staff).filter((userId) => userId !== 'u0005'));
  store.allSelect();
  expect([store.isAllSelect, store.count]).toEqual([false, 1]);
});

test('during a search only those who were found are chosen and dropped at once', async () => {
  const { store } = await open({ selectedContacts: people('u0003') });
  store.onFocus();
  store.allSelect();
  expect(store.count).toBe(1);
  store.setSearchString('罗宇航');
  store.allSelect();
  expect([store.isAllSelect, store.selectedArr.map(({ name }) => name)]).toEqual([true, ['张晓慧', '罗宇航']]);
  store.allSelect();
  expect(store.selectedArr.map(({ name }) => name)).toEqual(['张晓慧']);
});

test('more than the limit are not handed back', async () => {
  const { store, callBack } = await open({ limitNum: 3 });
  store.allSelect();
  store.onConfirm();
  expect(ModalAlert).not.toHaveBeenCalled();
  expect(callBack).not.toHaveBeenCalled();
});

test('a list that did not load empties no field', async () => {
  jest.spyOn(InfoLibApi, 'companyUserList').mockRejectedValueOnce(new Error('offline'));
  const { store, callBack } = await open({ selectedContacts: people('u0003') });
  store.onConfirm();
  expect(callBack).not.toHaveBeenCalled();
});

test('an emptied search lists everybody, a search that has not begun nobody', async () => {
  const { store } = await open({});
  store.onFocus();
  expect(store.rows).toEqual([]);
  store.setSearchString('LYH');
  expect(store.searchResultList).toEqual([expect.objectContaining({ name: '罗宇航', dep: '咨询部' })]);
  store.setSearchString('');
  expect(store.rows).toHaveLength(store.staff.length);
});

test.each([
  [0, ['梁伟'], '张晓慧'],
  [1, ['张晓慧', '罗宇航'], '梁伟'],
])('staff with the status %i are found for their form, and are its answer at once', async (status, offered, other) => {
  const { store, callBack } = await open({ limitNum: 1, status } as ContactSelectParams, EntryOrResignationContactStore);
  expect(store.staff.map(({ name }) => name)).toEqual(expect.arrayContaining(offered));
  expect(store.data.reduce((sum, { count, users }) => sum + count! - users!.length, 0)).toBe(0);
  store.setSearchString(other);
  expect(store.searchResultList).toEqual([]);
  store.setSearchString(offered[0]);
  const [found] = store.searchResultList;
  store.changeSelected(found.userId);
  store.chooseFound(found);
  expect(callBack).toHaveBeenCalledWith([expect.objectContaining({ userId: found.userId, name: offered[0], selected: true })]);
});
