import { Toast } from '@ant-design/react-native';
import { type CloudDiskItem, CloudDiskItemType } from '../../../services/cloud-disk/cloudDisk';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { attempt } from '../../../ui/loading/attempt';
import { CloudDiskApi } from '../api';
import { askFileName } from './askFileName';
import { CloudDiskTool } from './CloudDiskTool';

type AfterSuccess = () => unknown;
/** Lets a list see what is still there. */
type AfterFailure = () => unknown;

/** Shows a success toast that does not block the screen. */
export const succeed = (text: string, seconds = 2) => void Toast.success(text, seconds, undefined, false);

/** Some items come without a type; only files have a size. */
export const typeBySize = ({ size }: CloudDiskItem) => (size ? CloudDiskItemType.file : CloudDiskItemType.folder);

export async function runOperation(
  loading: string,
  success: string,
  call: () => Promise<unknown>,
  reload?: AfterSuccess,
  catchUp?: AfterFailure,
) {
  if (!(await attempt(loading, call))) return void (await catchUp?.());
  succeed(success);
  await reload?.();
}

/** Whether a call succeeded. The client has told the user of a failure. */
const isDone = (call: Promise<unknown>) =>
  call.then(
    () => true,
    () => false,
  );

async function star(success: string, call: Promise<unknown>, reload?: AfterSuccess) {
  if (!(await isDone(call))) return;
  await reload?.();
  succeed(success);
}

/** What can be done with files. `reload` runs after a success. */
export const CloudDiskFileActions = {
  [CloudDiskTool.Rename]: ({ id, name }: CloudDiskItem, reload: AfterSuccess) =>
    askFileName(name, async (typed) => {
      if (!(await isDone(CloudDiskApi.Rename({ id, name: typed, type: CloudDiskItemType.file })))) return false;
      succeed('文件名修改成功');
      void reload();
      return true;
    }),

  [CloudDiskTool.Delete]: (items: CloudDiskItem[], reload: AfterSuccess, catchUp?: AfterFailure) =>
    ModalAlert({
      content: '您确定移除文件吗？\n确定后，该文件进入回收站，30天后彻底删除',
      onPress: () => {
        const places = items.map((item) => ({ id: item.id, parentFolderId: item.parentFolderId, type: typeBySize(item) }));
        void runOperation('文件移除中...', '文件移除成功', () => CloudDiskApi.Remove(places), reload, catchUp);
      },
    }),

  [CloudDiskTool.Collection](items: CloudDiskItem[], isAdded: boolean, reload?: AfterSuccess) {
    const places = items.map(({ id, parentFolderId, type = CloudDiskItemType.file, spaceType }) => ({
      id,
      parentFolderId,
      type,
      spaceType,
    }));
    const call = isAdded ? CloudDiskApi.Starred(places) : CloudDiskApi.UnStarred(places);
    return star(isAdded ? '收藏成功' : '取消收藏成功', call, reload);
  },

  [CloudDiskTool.ShareCollection]: ({ id, type }: CloudDiskItem, reload?: AfterSuccess) =>
    star('收藏成功', CloudDiskApi.ShareStarred({ id, type }), reload),

  [CloudDiskTool.ShareRemove]: (
    { id, parentFolderId, pathStr, rootId, spaceType, type }: CloudDiskItem,
    reload?: AfterSuccess,
    catchUp?: AfterFailure,
  ) =>
    ModalAlert({
      content: '移除到回收站,共享人就看不到此文件/文件夹,您确定要这样操作吗',
      onPress: () => {
        const remove = () => CloudDiskApi.ShareRemove({ id, parentFolderId, pathStr, rootId, spaceType, type });
        void runOperation('文件移除中...', '文件移除成功', remove, reload, catchUp);
      },
    }),
};
