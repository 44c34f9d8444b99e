import * as photos from '../../../native/photos';
import { AddressBookApi } from '../../../services/contacts/AddressBookApi';
import { ParentApi } from '../../../services/parents/ParentApi';
import { GradeApi } from '../../../services/students/gradesAndRights';
import { Qiniu } from '../../../services/utils';
import { AddStudentStore } from './AddStudentStore';

test('a student is added with the picture that is still on its way', async () => {
  jest.spyOn(GradeApi, 'getGradeList').mockResolvedValue([]);
  jest.spyOn(AddressBookApi, 'getUploadToken').mockResolvedValue('token');
  jest.spyOn(photos, 'cropPhoto').mockResolvedValue('square.jpg');
  let finish = (_: string) => {};
  jest.spyOn(Qiniu, 'uploadFile').mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const add = jest.spyOn(ParentApi, 'addStudent').mockResolvedValue(undefined as never);

  const store = new AddStudentStore({ id: 'f1' });
  const values = { name: '马小跳', gender: 1, grade: ['grade3'], school: '育才小学' };
  for (const [id, initialValue] of Object.entries(values)) store.form.bindField(id, { initialValue, rules: [] });
  void store.photo.onCropped({ originX: 0, originY: 0, width: 9, height: 9 });
  const submission = store.submit();
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(add).not.toHaveBeenCalled();
  finish('https://pictures/1.jpg');
  await submission;
  expect(add).toHaveBeenCalledWith({ ...values, pubFamilyId: 'f1', grade: 'grade3', avatar: 'https://pictures/1.jpg' });
});
