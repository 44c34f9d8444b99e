import { navigate } from '../../../navigation/NavigationService';
import { type CloudDiskItem, FavouriteStatus } from '../../../services/cloud-disk/cloudDisk';
import { notice } from '../../../services/notices/notice';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { CloudDiskApi } from '../api';
import { ownRootId } from '../ownRoot';
import { CloudDiskFileActions, runOperation, typeBySize } from './CloudDiskFileActions';
import { CloudDiskTool } from './CloudDiskTool';
import type { HostStore } from './HostStore';

export const isOwnedByUser = ({ createdBy }: CloudDiskItem) => createdBy === userInfo?.userId;

/** What each tool of the edit mode does with the ticked rows of a list. */
export function createToolMap(host: HostStore): Partial<Record<CloudDiskTool, () => unknown>> {
  /** The list keeps its place. */
  const reload = host.renew;
  const { catchUp } = host;

  const withChecked = (work: (items: CloudDiskItem[]) => unknown) => () => {
    const items = host.checkedItems;
    return items.length ? work(items) : notice.text('请选择文件');
  };
  const withOne = (work: (item: CloudDiskItem) => unknown, refusal = '只能选择一个文件') =>
    withChecked((items) => (items.length === 1 ? work(items[0]) : notice.text(refusal)));
  const withOwn = (refusal: string, work: (item: CloudDiskItem) => unknown) =>
    withOne((item) => (isOwnedByUser(item) ? work(item) : notice.text(refusal)));

  return {
    [CloudDiskTool.Cancel]: () => host.toggleMode(false),
    [CloudDiskTool.Selection]: host.checkAll,
    [CloudDiskTool.Rename]: withChecked((items) => {
      if (items.length > 1) ModalAlert({ type: ModalType.onlyOne, content: '多个文件暂不支持重命名' });
      else CloudDiskFileActions[CloudDiskTool.Rename](items[0], reload);
    }),
    [CloudDiskTool.Delete]: withChecked((items) => CloudDiskFileActions[CloudDiskTool.Delete](items, reload, catchUp)),
    [CloudDiskTool.DeleteCompletely]: withChecked((items) =>
      ModalAlert({
        content: '您确定彻底删除文件吗？',
        onPress: () => void runOperation('文件彻底删除中...', '文件彻底删除成功', () => deleteCompletely(items), reload, catchUp),
      }),
    ),
    [CloudDiskTool.Restore]: withChecked((items) => runOperation('文件恢复中...', '文件恢复成功', () => restore(items), reload, catchUp)),
    [CloudDiskTool.CancelCollection]: withChecked((items) => host.collectionHandle(items, false)),
    [CloudDiskTool.ChangeShare]: withOwn('非文件所有者不能修改共享', (item) =>
      navigate('CloudDiskToSharedScreen', { item, editShared: true }),
    ),
    [CloudDiskTool.ShareCollection]: withOne((item) => CloudDiskFileActions[CloudDiskTool.ShareCollection](item, reload)),
    [CloudDiskTool.ShareRemove]: withOwn('非文件所有者不能移除共享文件', (item) =>
      CloudDiskFileActions[CloudDiskTool.ShareRemove](item, reload, catchUp),
    ),
    [CloudDiskTool.Move]: withChecked((items) => navigate('CloudDiskMoveFilesScreen', { items })),
    [CloudDiskTool.Collection]: withChecked((items) => {
      const others = items.filter(({ status }) => status === FavouriteStatus.plain);
      return others.length ? host.collectionHandle(others, true) : notice.text('选中的文件都已在收藏夹中');
    }),
    [CloudDiskTool.Share]: withOne((item) => navigate('CloudDiskToSharedScreen', { item }), '只能选择一个文件共享'),
  };
}

const deleteCompletely = (items: CloudDiskItem[]) =>
  CloudDiskApi.DeleteCompletely(
    items.map((item) => {
      const { id, parentFolderId, spaceType, rootId } = item;
      return { id, parentFolderId, type: typeBySize(item), spaceType, rootId };
    }),
  );

async function restore(items: CloudDiskItem[]) {
  const rootId = await ownRootId();
  return CloudDiskApi.Restore(
    items.map((item) => {
      const { id, parentFolderId, pathStr, spaceType } = item;
      return { id, parentFolderId, type: typeBySize(item), rootId, pathStr, spaceType };
    }),
  );
}
