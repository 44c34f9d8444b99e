import type { IconName } from '../../../ui/icons';

export enum CloudDiskTool {
  Cancel = 0,
  Selection = 1,
  Rename = 2,
  Delete = 3,
  More = 4,
  Move = 5,
  Collection = 6,
  CancelCollection = 7,
  Restore = 8,
  DeleteCompletely = 9,
  ChangeShare = 10,
  ShareCollection = 11,
  ShareRemove = 12,
  Share = 13,
}

/** How the toolbar shows its tools; the others are entries of menus. */
export const toolLooks: Partial<Record<CloudDiskTool, [label: string, icon: IconName]>> = {
  [CloudDiskTool.Cancel]: ['取消', 'quxiao'],
  [CloudDiskTool.Selection]: ['全选', 'quanxuan'],
  [CloudDiskTool.Rename]: ['重命名', 'chongmingming'],
  [CloudDiskTool.Delete]: ['删除', 'shanchu1'],
  [CloudDiskTool.More]: ['更多', 'gengduo1'],
  [CloudDiskTool.CancelCollection]: ['取消收藏', 'quxiaoshoucang'],
  [CloudDiskTool.Restore]: ['恢复', 'huifu'],
  [CloudDiskTool.DeleteCompletely]: ['彻底删除', 'shanchu1'],
  [CloudDiskTool.ChangeShare]: ['修改共享', 'xiugaigongxiang'],
  [CloudDiskTool.ShareCollection]: ['收藏', 'shoucang1'],
  [CloudDiskTool.ShareRemove]: ['移除', 'shanchu1'],
};
