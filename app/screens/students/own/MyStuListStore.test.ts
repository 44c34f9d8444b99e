import dayjs from 'dayjs';
import { control } from '../../../../sandbox/control';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { ResponseErrorCode } from '../../../services/http/refusal';
import { notice } from '../../../services/notices/notice';
import { OrderPermissionApi } from '../../../services/students/gradesAndRights';
import { StuSignedType } from '../../../services/students/StudentRecord';
import { MyStuListStore } from './MyStuListStore';

const { world, signIn } = connectSandbox();

/** Works at the reception, and looks after nobody yet. */
const RECEPTIONIST = 14;
const [first, second, third] = world.school.students.filter(
  ({ orgId, signedStatus }) => orgId === 't1-o-2' && signedStatus === StuSignedType.contract,
);

beforeAll(() => signIn(RECEPTIONIST, 't1-o-2'));

const listed = ({ pageData }: MyStuListStore) => pageData.map(({ id }) => id).sort();

test('students are listed for whoever has a duty towards them, and found by that duty and by the days of their contract', async () => {
  const store = new MyStuListStore(StuSignedType.contract);
  await store.initIterator();
  expect(store.pageData).toEqual([]);

  const lastYear = dayjs().subtract(1, 'year').toISOString();
  Object.assign(first, { owner: 'u0014', signedAt: dayjs().startOf('day').toISOString() });
  Object.assign(second, { groupOwner: 'u0014', signedAt: dayjs().endOf('day').toISOString() });
  Object.assign(third, { teachers: ['u0014'], signedAt: lastYear });
  await store.initIterator();
  expect(listed(store)).toEqual([first.id, second.id, third.id].sort());

  store.setSearch({ duties: [3, 4] });
  await store.initIterator();
  expect(listed(store)).toEqual([second.id, third.id].sort());

  const noon = dayjs().startOf('day').add(12, 'hour').toDate();
  store.setSearch({ startDate: noon, endDate: noon });
  await store.initIterator();
  expect(listed(store)).toEqual([first.id, second.id].sort());
});

test('the students are listed while nobody can tell who may create orders; whoever returns is told, and whoever could before still can', async () => {
  const store = new MyStuListStore(StuSignedType.contract);
  store.onSearchChange(third.name);
  const ask = jest.spyOn(OrderPermissionApi, 'myOrderPermissionsAuth');
  const seen = async () => {
    await store.onRefresh();
    return [listed(store), store.isPromissions];
  };
  ask.mockRejectedValueOnce(new Error('no network'));
  expect(await seen()).toEqual([[third.id], false]);
  ask.mockResolvedValueOnce(true);
  await store.loadMissingRight();
  expect(store.isPromissions).toBe(true);
  ask.mockRejectedValueOnce(new Error('no network'));
  expect(await seen()).toEqual([[third.id], true]);
});

test('somebody who may not even ask for the right to create orders sees their students, and creates none', async () => {
  const body = { code: ResponseErrorCode.SUB_ADMIN_AUTH };
  control(world).failures.push({ path: 'auth/route', times: 1, status: 400, body });
  const tell = jest.spyOn(notice, 'text').mockClear();
  const store = new MyStuListStore(StuSignedType.contract);
  store.onSearchChange(third.name);
  await store.onRefresh();
  expect([listed(store), store.isPromissions]).toEqual([[third.id], false]);
  expect(tell).not.toHaveBeenCalled();
});
