import { connectSandbox } from '../../../../sandbox/inProcess';
import { type CloudDiskItem, OpenType, PreviewSourceType } from '../../../services/cloud-disk/cloudDisk';
import { localCopy } from '../../../services/cloud-disk/fileCopies';
import { notice } from '../../../services/notices/notice';
import { CloudDiskApi } from '../api';
import { CloudDiskPreviewStore } from './CloudDiskPreviewStore';

jest.mock('../../../services/cloud-disk/fileCopies', () => ({ localCopy: jest.fn() }));
jest.mock('../../../services/notices/notice', () => ({ notice: { fail: jest.fn() } }));

const sign = jest.spyOn(CloudDiskApi, 'GetPrivateFileUrl');
const info = { id: 'f1', name: '讲义.md', suffix: 'md', url: ['https://files/1'], parentFolderId: '' } as CloudDiskItem;

async function open(openType: OpenType) {
  const store = new CloudDiskPreviewStore({ info, openType, type: PreviewSourceType.LIBRARY });
  await store.open();
  await new Promise((resolve) => setTimeout(resolve));
  return store;
}

test.each([
  ['java.net.SocketTimeoutException: timeout', '获取文件超时,请返回重试或检查网络状态'],
  ['The request timed out.', '获取文件超时,请返回重试或检查网络状态'],
  ['Network Error', '出错了'],
])('a download that ends with "%s" says "%s"', async (reason, text) => {
  sign.mockResolvedValueOnce('https://files/1?token=a');
  jest.mocked(localCopy).mockRejectedValueOnce(new Error(reason));
  expect(await open(OpenType.MD)).toMatchObject({ url: '', downloadLoading: false });
  expect(notice.fail).toHaveBeenLastCalledWith(text);
});

test('without a signed address nothing is fetched', async () => {
  jest.mocked(localCopy).mockClear();
  sign.mockRejectedValueOnce(new Error('refused'));
  expect(await open(OpenType.MD)).toMatchObject({ url: '', downloadLoading: false });
  expect(localCopy).not.toHaveBeenCalled();
});

test('a file that was moved out of its preview can be moved back', async () => {
  const { world, signIn } = connectSandbox();
  await signIn(1, 't1-o');
  const [file, folder] = ['周例会纪要.txt', '待整理'].map((name) =>
    [...world.school.cloudDisk.values()].find((entry) => entry.name === name)!,
  );
  const store = new CloudDiskPreviewStore({
    info: { ...info, id: file.id, parentFolderId: file.parentId! },
    openType: OpenType.TXT,
    type: PreviewSourceType.CLOUD_DISK,
  });
  file.parentId = folder.id;
  await store.refresh();
  expect(store.info.parentFolderId).toBe(folder.id);
});
