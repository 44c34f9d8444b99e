import { AxiosError, type AxiosResponse } from 'axios';
import { ParentApi } from '../../../services/parents/ParentApi';
import { ParentTagsStore } from './ParentTagsStore';

const tag = (id: string) => ({ id, parentTagId: 'group', name: `标签${id}`, style: '{}' });

async function open() {
  jest.spyOn(ParentApi, 'getParentTags').mockResolvedValue({ tags: [tag('1'), tag('2')], remarkTags: ['周末有空', '价格敏感'] });
  const store = new ParentTagsStore('f1');
  await store.load();
  return {
    store,
    saveTags: jest.spyOn(ParentApi, 'editParentTags').mockResolvedValue(undefined as never),
    saveRemarks: jest.spyOn(ParentApi, 'editRemarkTags').mockResolvedValue(undefined as never),
  };
}

test('tags are saved as what was taken away and what was added', async () => {
  const { store, saveTags, saveRemarks } = await open();
  await store.editStuTags([tag('2'), tag('3')]);
  expect(saveTags).toHaveBeenCalledWith('f1', [{ id: '1', parentTagId: 'group' }], [tag('3')]);
  await store.editRemarkTags(['价格敏感', '二胎']);
  expect(saveRemarks).toHaveBeenCalledWith('f1', ['周末有空'], ['二胎'], ['价格敏感', '二胎']);
});

test('after a failed save the next one still starts from what the platform has', async () => {
  const { store, saveTags } = await open();
  saveTags.mockRejectedValueOnce(new AxiosError('offline'));
  await store.editStuTags([tag('1'), tag('2'), tag('3')]);
  expect(store.stuTags).toHaveLength(3);
  await store.editStuTags([tag('1'), tag('2'), tag('3'), tag('4')]);
  expect(saveTags).toHaveBeenLastCalledWith('f1', [], [tag('3'), tag('4')]);
});

test('tags that the platform refuses do not stay on the screen', async () => {
  const { store, saveTags } = await open();
  saveTags.mockRejectedValueOnce(new AxiosError('refused', undefined, undefined, undefined, { status: 400 } as AxiosResponse));
  await store.editStuTags([tag('1'), tag('2'), tag('3')]);
  expect(store.stuTags).toHaveLength(2);
});

test('what was saved can be taken away again, also when it could not be loaded in between', async () => {
  const { store, saveTags, saveRemarks } = await open();
  const load = jest.spyOn(ParentApi, 'getParentTags').mockRejectedValueOnce(new AxiosError('offline'));
  await store.editStuTags([tag('1'), tag('2'), tag('3')]);
  load.mockRejectedValueOnce(new AxiosError('offline'));
  await store.editStuTags([tag('1'), tag('2')]);
  expect(saveTags).toHaveBeenLastCalledWith('f1', [{ id: '3', parentTagId: 'group' }], []);

  const remarks = (...remarkTags: string[]) => ({ tags: [], remarkTags });
  load.mockResolvedValueOnce(remarks('周末有空', '价格敏感')).mockRejectedValueOnce(new AxiosError('offline'));
  await store.editRemarkTags(['周末有空', '价格敏感', '二胎']);
  load.mockResolvedValue(remarks('周末有空', '价格敏感', '二胎'));
  await store.editRemarkTags(['周末有空', '价格敏感']);
  expect(saveRemarks).toHaveBeenLastCalledWith('f1', ['二胎'], [], ['周末有空', '价格敏感']);
});

test("a colleague's tag that comes to light while the user picks is not deleted", async () => {
  const { store, saveTags } = await open();
  jest.spyOn(ParentApi, 'getParentTags').mockResolvedValue({ tags: [tag('1'), tag('2'), tag('9')], remarkTags: [] });
  const refreshed = store.loadQuietly();
  store.startPicking();
  await refreshed;
  await store.editStuTags([tag('1'), tag('2'), tag('3')]);
  expect(saveTags).toHaveBeenLastCalledWith('f1', [], [tag('3')]);
  expect(store.stuTags).toHaveLength(3);
});

test("a colleague's remark tag that this phone has not seen is not lost when the list is replaced", async () => {
  const { store, saveRemarks } = await open();
  jest.spyOn(ParentApi, 'getParentTags').mockResolvedValue({ tags: [], remarkTags: ['周末有空', '价格敏感', '二胎'] });
  await store.editRemarkTags(['价格敏感', '喜欢画画']);
  expect(saveRemarks).toHaveBeenLastCalledWith('f1', ['周末有空'], ['喜欢画画'], ['价格敏感', '二胎', '喜欢画画']);
});
