import { connectSandbox } from '../../../../../sandbox/inProcess';
import { InfoLibApi } from '../../../../services/parents/InfoLibApi';
import { type DepartmentSelectParams, DepartmentSelectStore } from './DepartmentSelectStore';

const { signIn } = connectSandbox();

beforeAll(() => signIn(1));

async function open(params: Partial<DepartmentSelectParams>) {
  const callBack = jest.fn();
  const store = new DepartmentSelectStore({ callBack, ...params });
  await store.fetchData();
  return { store, callBack };
}

test('of two departments with one name only the chosen one is checked, counted and handed back', async () => {
  const { store, callBack } = await open({ multiple: true });
  store.onSubmit(' 教学部 ');
  const [, second] = store.departListData;
  expect(store.departListData.map(({ name }) => name)).toEqual(['教学部', '教学部']);
  const again = await open({ multiple: true, selectedDepartments: [second] });
  expect(again.store.selection.rows).toEqual([second]);
  again.store.allotAction();
  expect(again.callBack).toHaveBeenCalledWith([{ id: second.id, name: '教学部' }]);
  store.allotAction();
  expect(callBack).toHaveBeenCalledWith([]);
});

test('a department of another campus stays chosen until it is dropped', async () => {
  const other = { id: 't2-o-1', name: '教学部' };
  const { store, callBack } = await open({ multiple: true, selectedDepartments: [other] });
  store.allotAction();
  expect(callBack).toHaveBeenLastCalledWith([other]);
  store.check(store.departListData.at(-1)!);
  store.allotAction();
  expect(callBack).toHaveBeenLastCalledWith([]);
});

test('a search changes nothing that it hides', async () => {
  const { store } = await open({ multiple: true });
  const [first] = store.departListData;
  store.check(first);
  store.onSubmit('咨询部');
  store.selectedAll();
  expect([store.selectAllFlag, store.selection.rows.length]).toEqual([true, 3]);
  store.selectedAll();
  expect(store.selection.rows).toEqual([first]);
});

test('a single choice drops the one before, also where a search hides it', async () => {
  const { store } = await open({});
  store.check(store.departListData[0]);
  store.onSubmit('财务部');
  const [finance] = store.departListData;
  store.check(finance);
  expect(store.selection.rows).toEqual([finance]);
  store.check(finance);
  expect(store.selection.rows).toEqual([]);
});

test('a list that did not load empties no field', async () => {
  jest.spyOn(InfoLibApi, 'userList').mockRejectedValueOnce(new Error('offline'));
  const { store, callBack } = await open({ selectedDepartments: [{ id: 't1-o-1', name: '总部' }] });
  store.allotAction();
  expect(callBack).not.toHaveBeenCalled();
});
