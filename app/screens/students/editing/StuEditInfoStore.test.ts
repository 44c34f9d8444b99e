import type { FormObject } from '../../../forms/FormObject';
import { GradeApi } from '../../../services/students/gradesAndRights';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { StuEditInfoStore } from './StuEditInfoStore';

const student = { id: 's1', name: '马小跳', gender: 0, grade: '三年级', school: '育才小学', address: undefined } as const;
const untouched = { name: '马小跳', gender: 0, grade: ['g3'], school: '育才小学', address: '' };
const grades = [
  { label: '三年级', value: 'g3', sort: 3 },
  { label: '四年级', value: 'g4', sort: 4 },
];

test.each([
  ['nothing, with an address that was empty before', {}, false],
  ['nothing, and the grades have not loaded', { grade: undefined }, false],
  ['another grade', { grade: ['g4'] }, true],
  ['a boy, who was taken for a girl', { gender: 1 }, true],
  ['a new address', { address: '和平路1号' }, true],
  ['no school', { school: '' }, true],
])('whoever leaves is asked when something was entered: %s', async (_, entered, asks) => {
  jest.spyOn(GradeApi, 'getGradeList').mockResolvedValue(grades);
  const store = new StuEditInfoStore(student);
  await null;
  store.onFormRef({ getFieldsValue: () => ({ ...untouched, ...entered }) } as unknown as FormObject);
  expect(store.hasChanges()).toBe(asks);
});

test('what a colleague has corrected meanwhile stays, unless this user has changed it too', async () => {
  jest.spyOn(GradeApi, 'getGradeList').mockResolvedValue(grades);
  jest
    .spyOn(MyStudentApi, 'getStuBasicInfo')
    .mockResolvedValue({ ...student, grade: '四年级', school: '实验小学', address: '长安街9号' } as never);
  const save = jest.spyOn(MyStudentApi, 'editStuInfo').mockResolvedValue(undefined as never);
  const store = new StuEditInfoStore(student);
  await null;
  const entered = { ...untouched, address: '和平路1号' };
  store.onFormRef({ getFieldsValue: () => entered, validateFields: async () => entered } as unknown as FormObject);
  await store.submit();
  const { id, name, gender } = student;
  expect(save).toHaveBeenCalledWith({ id, name, gender, grade: 'g4', school: '实验小学', address: '和平路1号' });
});
