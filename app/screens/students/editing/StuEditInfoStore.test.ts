import { GradeApi } from '../../../services/students/gradesAndRights';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { StuEditInfoStore } from './StuEditInfoStore';

const student = { id: 's1', name: '马小跳', gender: 0, grade: '三年级', school: '育才小学', address: undefined } as const;
const grades = [
  { label: '三年级', value: 'g3', sort: 3 },
  { label: '四年级', value: 'g4', sort: 4 },
];

function open() {
  jest.spyOn(GradeApi, 'getGradeList').mockResolvedValue(grades);
  const store = new StuEditInfoStore(student.id);
  for (const [id, initialValue] of Object.entries({ ...student, grade: ['g3'] })) store.form.bindField(id, { initialValue, rules: [] });
  return store;
}

test.each([
  ['nothing, in an address that was empty before', { address: '' }, false],
  ['another grade', { grade: ['g4'] }, true],
  ['a boy, who was taken for a girl', { gender: 1 }, true],
  ['a new address', { address: '和平路1号' }, true],
  ['no school', { school: '' }, true],
])('whoever leaves is asked when something was entered: %s', (_, entered, asks) => {
  const { form } = open();
  for (const [id, value] of Object.entries(entered)) form.enter(id, value);
  expect(form.hasChanges()).toBe(asks);
});

test('what a colleague has corrected meanwhile stays, unless this user has changed it too', async () => {
  jest
    .spyOn(MyStudentApi, 'getStuBasicInfo')
    .mockResolvedValue({ ...student, grade: '四年级', school: '实验小学', address: '长安街9号' } as never);
  const save = jest.spyOn(MyStudentApi, 'editStuInfo').mockResolvedValue(undefined as never);
  const store = open();
  await null;
  store.form.enter('address', '和平路1号');
  await store.submit();
  const { id, name, gender } = student;
  expect(save).toHaveBeenCalledWith({ id, name, gender, grade: 'g4', school: '实验小学', address: '和平路1号' });
});
