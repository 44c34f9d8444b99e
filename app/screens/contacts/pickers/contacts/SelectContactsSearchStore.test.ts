import { connectSandbox } from '../../../../../sandbox/inProcess';
import { searchKinds, SelectContactsSearchStore } from './SelectContactsSearchStore';
import { SelectContactStore } from './SelectContactStore';

beforeAll(() => connectSandbox().signIn(1));

/** 彭雨薇 is a friend from another institution, whom the user calls 彭校长; 李明 is a friend and a colleague. */
test.each([
  ['Friends', '彭校', ['u0031']],
  ['Friends', '雨薇', []],
  ['Friends', '李明', ['u0002']],
  ['Friends', '', []],
  ['Colleagues', '彭', []],
  ['Colleagues', '李明', ['u0002']],
  ['All', '彭', ['u0031']],
])('a search among %s for "%s"', async (kind, text, ids) => {
  const store = new SelectContactsSearchStore(searchKinds[`SelectContactsSearch${kind}Screen`], new SelectContactStore());
  await store.onSubmit(text);
  expect(store.found!.map((found) => ('friendId' in found ? found.friendId : found.id))).toEqual(ids);
});
