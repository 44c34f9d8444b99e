import { AxiosError } from 'axios';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { FamilyMemberStore } from './FamilyMemberStore';

const { signIn, world } = connectSandbox();
const student = world.school.students.find(({ owner, orgId }) => owner && orgId === 't1-o-2')!;

beforeAll(() => signIn(world.school.people.findIndex(({ userId }) => userId === student.owner) + 1, 't1-o-2'));

test('a contact whose reply got lost is not added twice, and bears the name that was corrected since', async () => {
  student.otherContacts = [];
  const callBack = jest.fn();
  const store = new FamilyMemberStore({ stuId: student.id, callBack });
  store.form.bindField('parentName', { initialValue: '郭爷', rules: [] });
  store.form.bindField('phoneNumber', { initialValue: '13600136810', rules: [] });
  const { addStuContact, getStuContacts } = MyStudentApi;
  jest.spyOn(MyStudentApi, 'addStuContact').mockImplementationOnce(async (...contact) => {
    await addStuContact(...contact);
    jest.spyOn(MyStudentApi, 'getStuContacts').mockRejectedValueOnce(new AxiosError('offline')).mockImplementation(getStuContacts);
    throw new AxiosError('timeout');
  });
  await store.submit();
  expect(callBack).toHaveBeenCalledTimes(1);
  store.form.enter('parentName', '郭爷爷');
  await store.submit();
  expect(student.otherContacts).toEqual([expect.objectContaining({ name: '郭爷爷', phone: '13600136810' })]);
  expect(callBack).toHaveBeenCalledTimes(2);
});
