import { connectSandbox } from '../../../../sandbox/inProcess';
import { navigate, screenInFront } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notices/notice';
import { MaintainRecordType } from '../../../services/students/MaintainRecord';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { StuMaintainRecordAddStore } from './StuMaintainRecordAddStore';

jest.mock('../../../navigation/NavigationService', () => ({ navigate: jest.fn(), screenInFront: jest.fn() }));

const goBack = jest.fn();
jest.mocked(screenInFront).mockReturnValue({ isInFront: () => true, goBack } as unknown as ReturnType<typeof screenInFront>);

const said = jest.mocked(notice.text);

const { signIn } = connectSandbox();

beforeAll(() => signIn(1));

function open() {
  const store = new StuMaintainRecordAddStore('s271');
  const { form } = store;
  for (const id of ['type', 'partakeUsers', 'familyName', 'duration']) form.bindField(id, { rules: [] });
  /** Changes a value as a row of the form does. */
  const choose = (type: MaintainRecordType) => {
    store.onTypeChange(type);
    form.enter('type', type);
  };
  return { store, form, choose };
}

const filled = { templateId: 'form-maintain', formValue: [{ id: 'content', componentName: 'Textarea', value: '进步很大' }], tasks: [] };
const handBack = () => (jest.mocked(navigate).mock.lastCall![1] as { callBack: (form: object) => void }).callBack(filled);

test.each([
  ['0', '1'],
  ['-3', '1'],
  ['1000', '999'],
  ['999', '999'],
  ['1.5', '1.5'],
  ['', ''],
  ['半小时', '半小时'],
])('%j minutes become %j', async (typed, kept) => {
  const { store, form } = open();
  store.onDurationChange(typed);
  form.enter('duration', typed);
  await new Promise((resolve) => setTimeout(resolve));
  expect(form.getFieldValue('duration')).toBe(kept);
});

test('a form is filled in for a type, opens again as it was, and goes when another type is chosen', async () => {
  const add = jest.spyOn(MyStudentApi, 'addMaintainRecord').mockResolvedValue(null as never);
  const { store, form, choose } = open();
  store.openForm();
  expect(said).toHaveBeenCalledWith('请先选择维护类型');

  choose(MaintainRecordType.visit);
  store.openForm();
  await new Promise((resolve) => setTimeout(resolve, 50));
  const about = { formId: 'form-maintain', routeId: 'MyStudentVisit', recordId: 's271', parentId: 'MyStudent' };
  expect(navigate).toHaveBeenLastCalledWith('LocalFormDetailScreen', expect.objectContaining(about));
  handBack();
  choose(MaintainRecordType.visit);
  store.openForm();
  const fillData = { formValue: filled.formValue, tasks: [] };
  expect(navigate).toHaveBeenLastCalledWith('LocalFormDetailScreen', expect.objectContaining({ ...about, fillData }));

  form.setFieldsValue({ familyName: '郭丽萍', duration: '30' });
  await store.submit();
  const record = { type: 1, familyName: '郭丽萍', duration: 1800, studentId: 's271', routeId: 'MyStudentVisit' };
  expect(add).toHaveBeenLastCalledWith({ ...record, apply: filled });
  expect(goBack).toHaveBeenCalledTimes(1);

  choose(MaintainRecordType.teacherMeet);
  await store.submit();
  expect(add).toHaveBeenLastCalledWith({ ...record, type: 3, routeId: 'MyStudentTeacherMeet', apply: undefined });
});
