import { connectSandbox } from '../../../../../sandbox/inProcess';
import { SelectPersonListStore } from '../../../../crm/contacts/SelectPersonListStore';
import { notice } from '../../../../services/notices/notice';
import { SelectPersonTopTabStore } from './SelectPersonTopTabStore';

const said = jest.mocked(notice.text);

const { signIn } = connectSandbox();

beforeAll(() => signIn(1));

const given = [{ userId: 'u0003', name: '张晓慧' }];

function open() {
  const callBack = jest.fn();
  const store = new SelectPersonTopTabStore({ selectedContacts: given, callBack });
  const lists = store.personSelectType.map(
    ({ type }) => new SelectPersonListStore({ type, selectedContacts: given, callBack: store.setSelectPerson }),
  );
  return { store, callBack, lists };
}

test('a pick stays the result whatever loads after it, until the next pick', async () => {
  const { store, callBack, lists } = open();
  const [staff, parents] = lists;
  await staff.initIterator();
  store.confirm();
  expect(callBack).toHaveBeenLastCalledWith(given);

  const picked = staff.pageData[3];
  staff.selectSomeone(picked);
  await staff.onLoading();
  expect(staff.pageData).toHaveLength(20);
  staff.searchString = '张';
  await staff.reload();
  await parents.initIterator();
  store.confirm();
  expect(callBack).toHaveBeenLastCalledWith([{ userId: picked.id, name: picked.name, selected: true }]);

  const [parent] = parents.pageData;
  parents.selectSomeone(parent);
  await staff.onRefresh();
  store.confirm();
  expect(callBack).toHaveBeenLastCalledWith([{ userId: parent.id, name: parent.name, selected: true }]);
});

test('before a list is there nothing is handed back', () => {
  const { store, callBack } = open();
  store.confirm();
  expect(said).toHaveBeenCalledWith('请选择当前类型里的人');
  expect(callBack).not.toHaveBeenCalled();
});
