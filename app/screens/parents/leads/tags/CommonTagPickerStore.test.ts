import { TagOwner } from '../../../../services/contacts/personKinds';
import { InfoLibApi, type TagGroup } from '../../../../services/parents/InfoLibApi';
import { CommonTagPickerStore, type CommonTagsParams } from './CommonTagPickerStore';

const group = (id: string): TagGroup => ({ id, name: id, isMultiple: true, style: '', tags: [{ id: `${id}-1`, name: '一' }] });

async function pick(params: Partial<CommonTagsParams>) {
  const callBack = jest.fn();
  const store = new CommonTagPickerStore({ callBack, ...params });
  await store.initData();
  expect(store.confirm()).toBe(true);
  return callBack;
}

test('whose tags they are decides what there is to pick', async () => {
  jest.spyOn(InfoLibApi, 'getParentTags').mockResolvedValue([group('parents')]);
  jest.spyOn(InfoLibApi, 'getStuTags').mockResolvedValue([group('students')]);
  const selected = (parentTagId: string) => [{ id: `${parentTagId}-1`, parentTagId }];
  const [parents, students] = [
    { parents: [expect.objectContaining({ name: '一' })] },
    { students: [expect.objectContaining({ name: '一' })] },
  ];
  expect(await pick({ selectedTags: selected('parents') })).toHaveBeenCalledWith(parents);
  expect(await pick({ selectedTags: selected('students'), tagType: TagOwner.student })).toHaveBeenCalledWith(students);
});

test('tags of a group that is not offered any more stay', async () => {
  jest.spyOn(InfoLibApi, 'getParentTags').mockResolvedValue([group('parents')]);
  const old = { id: 'summer-1', parentTagId: 'summer' };
  expect(await pick({ selectedTags: [old] })).toHaveBeenCalledWith({ summer: [old] });
});

test('a picker without its list takes no tags away', async () => {
  jest.spyOn(InfoLibApi, 'getParentTags').mockRejectedValue(new Error());
  expect(await pick({ selectedTags: [{ id: 'parents-1', parentTagId: 'parents' }] })).not.toHaveBeenCalled();
});
