import { type CloudDiskItem, FavouriteStatus } from '../../../services/cloud-disk/cloudDisk';
import { setNotice } from '../../../services/notices/notice';
import type { UserInfo } from '../../../services/session/userInfo';
import { CloudDiskApi } from '../api';
import { CloudDiskTool } from './CloudDiskTool';
import { createToolMap } from './createToolMap';
import { HostStore } from './HostStore';

const text = jest.fn();

class Host extends HostStore {
  protected readonly fetch = jest.fn();
  protected request = () => ({});
}

const file = (id: string, fields: Partial<CloudDiskItem> = {}): CloudDiskItem => ({
  id,
  name: id,
  parentFolderId: 'top',
  size: 1,
  createdBy: 'me',
  status: FavouriteStatus.plain,
  ...fields,
});

function press(tool: CloudDiskTool, ...items: CloudDiskItem[]) {
  const host = new Host();
  host.setPageData([...items, file('other')]);
  items.forEach(host.selection.toggle);
  return createToolMap(host)[tool]!();
}

beforeEach(() => {
  text.mockClear();
  setNotice({ text, fail: jest.fn(), loading: () => jest.fn(), alert: jest.fn() });
  globalThis.userInfo = { userId: 'me' } as UserInfo;
});

const theirs = file('theirs', { createdBy: 'somebody' });
const favourite = file('favourite', { status: FavouriteStatus.favourite });

test.each([
  [CloudDiskTool.Delete, [], '请选择文件'],
  [CloudDiskTool.Move, [], '请选择文件'],
  [CloudDiskTool.Share, [file('a'), file('b')], '只能选择一个文件共享'],
  [CloudDiskTool.ShareCollection, [file('a'), file('b')], '只能选择一个文件'],
  [CloudDiskTool.ChangeShare, [theirs], '非文件所有者不能修改共享'],
  [CloudDiskTool.ShareRemove, [theirs], '非文件所有者不能移除共享文件'],
  [CloudDiskTool.Collection, [favourite], '选中的文件都已在收藏夹中'],
])('tool %i refuses', async (tool, items, refusal) => {
  await press(tool, ...items);
  expect(text).toHaveBeenCalledWith(refusal);
});

test('only those that are no favourites yet become some', async () => {
  const starred = jest.spyOn(CloudDiskApi, 'Starred').mockRejectedValue(new Error());
  await press(CloudDiskTool.Collection, file('a'), favourite, file('b'));
  expect(starred.mock.calls[0][0].map(({ id }) => id)).toEqual(['a', 'b']);
});
