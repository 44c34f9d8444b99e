import { Cloud } from 'leancloud-storage/core';
import type { Conversation } from '../../../../im/Conversation';
import { IMCStatus } from '../../../../im/IMConnectionMonitor';
import { AddressBookApi, type OrgEntry, type OrgMember } from '../../../../services/contacts/AddressBookApi';
import { askManagers } from './bringTogether';
import { SelectColleaguesStore } from './SelectColleaguesStore';
import { SelectContactStore } from './SelectContactStore';

const person = (id: string) => ({ id, name: `${id}的名字`, avatar: '' });
const group = { members: ['me', 'a'], memberInfo: [person('left'), person('me'), person('a')] } as Conversation;
const idsOf = (people: { id: string }[]) => people.map(({ id }) => id).join();

beforeAll(() => {
  globalThis.userInfo = { userId: 'me', name: '我', avatar: '' } as typeof userInfo;
});

test.each([
  ['a new chat', undefined, 'me,c,b', 'c,b'],
  ['a group', group, 'me,a,c,b', 'a,c,b'],
])('%s keeps who is there, and takes each pick once', (_, conversation, everybody, others) => {
  const selection = new SelectContactStore(conversation);
  selection.toggle(person('c'));
  selection.addMultiPerson(['me', 'b', 'c', 'b'].map(person));
  selection.toggle(person('me'));
  expect(idsOf(selection.selectedList)).toBe(everybody);
  expect(idsOf(selection.otherPeople)).toBe(others);
  selection.removeMultiPerson(['me', 'c', 'nobody']);
  expect(idsOf(selection.newPeople)).toBe('b');
});

test('nothing but id, name and picture goes into a chat', () => {
  const selection = new SelectContactStore();
  selection.toggle({ ...person('a'), phone: '13800138000' } as ReturnType<typeof person>);
  expect(selection.newPeople).toEqual([person('a')]);
});

test('a box tells how many of its people are picked', () => {
  const selection = new SelectContactStore();
  const stateOf = (...ids: string[]) => selection.checkState(new Set(ids));
  expect([stateOf(), stateOf('a', 'b'), stateOf('me'), stateOf('me', 'a')]).toEqual(['', '', 'all', 'half']);
  selection.toggleMultiPerson([person('a'), person('me')], 'half');
  expect(stateOf('me', 'a')).toBe('all');
  selection.toggleMultiPerson([person('a'), person('me')], 'all');
  expect(stateOf('me', 'a')).toBe('half');
});

test('a department that is tapped before its people are known is picked when they come', async () => {
  jest.spyOn(AddressBookApi, 'getOrgAllMembers').mockResolvedValue([{ id: 'a', name: '李明' }] as OrgMember[]);
  const selection = new SelectContactStore();
  await new SelectColleaguesStore(selection, 't', 't').toggleOrg({ id: 'o' } as OrgEntry);
  expect(selection.newPeople).toEqual([{ id: 'a', name: '李明' }]);
});

test('a level asks for the people of its departments in view first, one after another, and for nobody once it is left', async () => {
  const asked: string[] = [];
  let answer = () => {};
  jest
    .spyOn(AddressBookApi, 'getLevel')
    .mockResolvedValue({ orgList: ['a', 'b', 'c', 'd'].map((id) => ({ id, name: id })), officialUser: [] });
  jest.spyOn(AddressBookApi, 'getOrgAllMembers').mockImplementation((_, id) => {
    asked.push(id!);
    return new Promise((resolve) => (answer = () => resolve([])));
  });
  const store = new SelectColleaguesStore(new SelectContactStore(), 't', 't');
  await store.load();
  let isInFront = true;
  const loaded = store.loadBelow(() => isInFront);
  store.onViewable({ viewableItems: [{ key: 'c' }] });
  expect(asked).toEqual(['a']);
  answer();
  await new Promise(setImmediate);
  expect(asked).toEqual(['a', 'c']);
  isInFront = false;
  answer();
  await loaded;
  expect(asked).toEqual(['a', 'c']);
  void store.loadBelow(() => true);
  expect(asked).toEqual(['a', 'c', 'b']);
});

test.each([
  ['a new chat', undefined, 499, 500],
  ['a group', { members: Array.from({ length: 480 }, (_, place) => `m${place}`) } as Conversation, 20, 20],
])('%s holds 500 people', (_, conversation, room, capacity) => {
  const selection = new SelectContactStore(conversation);
  expect([selection.canConfirm, selection.capacity]).toEqual([false, capacity]);
  selection.addMultiPerson(Array.from({ length: room }, (__, place) => person(`p${place}`)));
  expect([selection.canConfirm, selection.count]).toEqual([true, capacity]);
  selection.toggle(person('one more'));
  expect(selection.canConfirm).toBe(false);
});

test('a second try after a failure asks the managers only for those who are left', async () => {
  globalThis.IMCurrentStatus = IMCStatus.SUCCESS;
  const run = jest.spyOn(Cloud, 'run').mockResolvedValueOnce({}).mockRejectedValueOnce(new Error('Connection lost')).mockResolvedValue({});
  const selection = new SelectContactStore(group);
  selection.addMultiPerson(['b', 'c', 'd'].map(person));
  await expect(askManagers(group, selection)).rejects.toThrow('Connection lost');
  void askManagers(group, selection);
  await new Promise(process.nextTick);
  expect(run.mock.calls.map(([, request]) => (request as { userInfo: { id: string } }).userInfo.id)).toEqual(['b', 'c', 'c', 'd']);
});
