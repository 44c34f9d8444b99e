import { connectSandbox } from '../../../../sandbox/inProcess';
import { navigate } from '../../../navigation/NavigationService';
import { onAppEvent } from '../../../services/notices/appEvents';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { ParentDetailStore } from './ParentDetailStore';

jest.mock('../../../navigation/NavigationService', () => ({ navigate: jest.fn() }));

const { signIn, world } = connectSandbox();

test('the list hears with whom a parent is shared now', async () => {
  const family = world.school.families.find(({ owner, sharers }) => owner === 'u0011' && !sharers.length)!;
  await signIn(11);
  await StorageHelper.set('orgId', family.orgId);
  const store = new ParentDetailStore(family.id);
  await store.load();
  store.addSharerAction();
  const { callback } = jest.mocked(navigate).mock.lastCall![1] as { callback: (users: object[]) => void };
  const shared = new Promise((resolve) => onAppEvent('RefreshParent', () => resolve([...family.sharers])));
  callback([{ userId: 'u0012' }]);
  expect(await shared).toEqual(['u0012']);
});
