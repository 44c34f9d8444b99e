import { AxiosError } from 'axios';
import type { PickedMedia } from '../../../native/pickMedia';
import { AddressBookApi } from '../../../services/contacts/AddressBookApi';
import { type Notice, setNotice } from '../../../services/notices/notice';
import { Qiniu } from '../../../services/utils';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { ScoreApi } from './api';
import { ScoreAddStore } from './ScoreAddScreen';
import type { ScoreRecord } from './ScoreRecord';

jest.mock('../../../ui/dialogs/ModalAlert', () => ({ ModalAlert: jest.fn() }));
jest.mock('./ScoreForm', () => ({}));

const tick = () => new Promise((resolve) => setTimeout(resolve, 5));

function open(record?: Partial<ScoreRecord>) {
  const store = new ScoreAddStore(record as ScoreRecord);
  const { form } = store;
  const rules = [{ required: true, message: '请输入' }];
  for (const id of ['totalScore', 'score']) form.bindField(id, { rules });
  /** Changes a value as a row of the form does: it reports the change before the form has stored the text. */
  const type = async (id: 'totalScore' | 'score', text: string) => {
    (id === 'score' ? store.onScoreChange : store.onTotalChange)(text);
    form.enter(id, text);
    await tick();
  };
  const shown = () => [form.getFieldValue('totalScore'), form.getFieldValue('score')];
  return { store, form, type, shown };
}

test('a score needs full marks, and is never above them', async () => {
  const { type, shown } = open();
  await type('score', '5');
  expect(shown()).toEqual([undefined, '']);
  await type('totalScore', '1200');
  await type('score', '99.5');
  expect(shown()).toEqual(['999', '99.5']);
  await type('score', '1000');
  expect(shown()).toEqual(['999', '999']);
});

test('other full marks clear the score, or come back', async () => {
  const { type, shown } = open();
  await type('totalScore', '100');
  await type('score', '90');
  await type('totalScore', '10');
  const [{ title, cancelOnPress }] = jest.mocked(ModalAlert).mock.lastCall!;
  expect(title).toContain('确定修改吗');
  cancelOnPress!();
  await tick();
  expect(shown()).toEqual(['100', '90']);
  await type('totalScore', '150');
  jest.mocked(ModalAlert).mock.lastCall![0].onPress!();
  await tick();
  expect(shown()).toEqual(['150', '']);
});

test('a student who was not absent after all gets the typed score back, within the full marks of now', async () => {
  const { store, form, type } = open();
  await type('totalScore', '100');
  await type('score', '90');
  store.onMissingChange(1);
  form.releaseField('score');
  await type('totalScore', '80');
  store.onMissingChange(0);
  expect(store.score).toBe('80');
});

test.each([
  [855, '85.5'],
  [855.7, '85.57'],
  [0, '0'],
  [undefined, ''],
])('a stored score of %d tenths comes back as %s points', (score, points) => {
  expect(open({ score, totalScore: 1000 }).store.score).toBe(points);
});

test('points are sent in tenths, an absence as a score', async () => {
  const add = jest.spyOn(ScoreApi, 'addScore').mockResolvedValue(undefined as never);
  const { store, form, type } = open();
  form.bindField('studentInfo', { initialValue: { id: 's1', name: '马小跳', sn: 'XY1' }, rules: [] });
  await type('totalScore', '100');
  await type('score', '85.55');
  await store.submit();
  expect(add).toHaveBeenLastCalledWith(expect.objectContaining({ studentId: 's1', totalScore: 1000, score: 855.5 }));
  store.onMissingChange(1);
  form.releaseField('score');
  await store.submit();
  expect(add).toHaveBeenLastCalledWith(expect.objectContaining({ score: -1 }));
});

test('a score that a colleague has corrected meanwhile keeps both corrections', async () => {
  const record = { id: '1', examName: '期中考试', subject: '数学', score: 900, totalScore: 1000, comment: '很好', images: ['1'] };
  const corrected = { score: 1100, totalScore: 1200, comment: '细心', images: ['1', 'theirs'] };
  jest.spyOn(ScoreApi, 'getScoreDetail').mockResolvedValue({ ...record, ...corrected } as never);
  const edit = jest.spyOn(ScoreApi, 'eidtScore').mockResolvedValue(undefined as never);
  const { store, form } = open(record);
  const { initial, score } = store;
  for (const [id, initialValue] of Object.entries({ ...initial, score })) form.bindField(id, { initialValue, rules: [] });
  form.enter('comment', '很好，继续');
  form.enter('images', ['1', 'mine']);
  await store.submit();
  const saved = {
    id: '1',
    examName: '期中考试',
    subject: '数学',
    score: 1100,
    totalScore: 1200,
    scoreFrom: 0,
    comment: '很好，继续',
    images: ['1', 'theirs', 'mine'],
  };
  expect(edit).toHaveBeenLastCalledWith(expect.objectContaining(saved));
  form.enter('score', '95');
  await store.submit();
  expect(edit).toHaveBeenLastCalledWith(expect.objectContaining({ ...saved, score: 950, totalScore: 1000 }));
});

test('a picture that is lost leaves the others; without a connection nobody waits for each of nine', async () => {
  const { store } = open();
  const pictures = ['1', '2', '3'].map((uri) => ({ uri }) as PickedMedia);
  const fail = jest.fn();
  setNotice({ fail } as unknown as Notice);
  const ask = jest.spyOn(AddressBookApi, 'getUploadToken').mockResolvedValue('token');
  jest.spyOn(Qiniu, 'uploadFile').mockImplementation((uri) => (uri === '2' ? Promise.reject(new Error('lost')) : Promise.resolve(uri)));
  expect(await store.upload(pictures)).toEqual(['1', '3']);
  expect(fail).toHaveBeenCalledTimes(1);
  ask.mockClear().mockRejectedValue(new AxiosError('timeout'));
  expect(await store.upload(pictures)).toEqual([]);
  expect(ask).toHaveBeenCalledTimes(2);
});
