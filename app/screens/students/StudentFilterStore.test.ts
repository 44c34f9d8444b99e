import { InfoLibApi } from '../../services/parents/InfoLibApi';
import { StudentLibraryApi } from '../../services/students/StudentLibraryApi';
import { StudentFilterStore } from './StudentFilterStore';

const habits = { id: 'g1', name: '学习习惯', isMultiple: true, style: '', tags: [{ id: 't1', name: '主动' }] };
const character = { ...habits, id: 'g2', name: '性格', tags: [{ id: 't2', name: '外向' }] };
const grades = [{ id: 'grade5', value: '五年级', sort: 5 }];

const before = {
  signedStatus: 2,
  grades: ['grade5'],
  tags: { g1: [{ id: 't1', name: '主动', parentTagId: 'g1', style: '', color: '#666666', backgroundColor: '#F2F2F2' }] },
  noTags: ['g2'],
  noAll: false,
};

async function open(filter = before) {
  const onConfirm = jest.fn();
  const store = new StudentFilterStore<Partial<typeof before>>(filter, onConfirm);
  await store.load();
  return { store, onConfirm };
}

test('a filter comes back as it was, and empty after a reset', async () => {
  jest.spyOn(StudentLibraryApi, 'getAvailibleGradeList').mockResolvedValue(grades);
  jest.spyOn(InfoLibApi, 'getStuTags').mockResolvedValue([habits, character]);
  const { store, onConfirm } = await open();
  expect(store.gradeData).toEqual(grades);
  store.confirm();
  expect(onConfirm).toHaveBeenLastCalledWith(before);
  store.reset();
  store.confirm();
  expect(onConfirm).toHaveBeenLastCalledWith({ grades: [], tags: {}, noTags: [], noAll: false });
});

test('what could not be offered stays chosen', async () => {
  jest.spyOn(StudentLibraryApi, 'getAvailibleGradeList').mockRejectedValue(new Error('no grades'));
  jest.spyOn(InfoLibApi, 'getStuTags').mockRejectedValue(new Error('no tags'));
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const { store, onConfirm } = await open();
  store.confirm();
  expect(onConfirm).toHaveBeenCalledWith(before);
});
