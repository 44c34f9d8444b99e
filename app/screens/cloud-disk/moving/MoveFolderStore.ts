import { action, computed, observable } from 'mobx';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { type CloudDiskItem, CloudDiskItemType, type FolderCrumb } from '../../../services/cloud-disk/cloudDisk';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { LazyRequest } from '../../../ui/loading/attempt';
import { CloudDiskApi } from '../api';
import { succeed, typeBySize } from '../operations/CloudDiskFileActions';
import { ownRootId } from '../ownRoot';
import { buildFolderTree, type Folder } from './buildFolderTree';

/** The folders of the user's own space, one level at a time, and the path to the open one, into which the items will be moved. */
export class MoveFolderStore {
  private files: Folder[] = [];

  /** Missing until the folders are known. */
  @observable.ref accessor data: Folder[] | undefined;
  @observable.ref accessor paths: FolderCrumb[] = [];

  constructor(
    private readonly items: CloudDiskItem[],
    private readonly onMoved?: () => void,
  ) {}

  @computed get wrappedData() {
    return this.data?.length ? [{ items: this.data }] : [];
  }

  initData = () =>
    LazyRequest(async () => {
      this.files = buildFolderTree(await CloudDiskApi.FilesTreeList(await ownRootId()));
      this.enter(this.files[0] ?? { path: [] });
    }, '数据加载中...');

  @action.bound enter({ path, children = [] }: Pick<Folder, 'path' | 'children'>) {
    this.paths = path ?? [];
    this.data = children;
  }

  breadCrumbsPress = (crumb: FolderCrumb, paths: FolderCrumb[]) => {
    let folder: Folder | undefined;
    for (const { id } of paths.slice(0, paths.indexOf(crumb) + 1)) {
      const next: Folder | undefined = (folder ? folder.children : this.files)?.find((child) => child.id === id);
      if (!next) break;
      folder = next;
    }
    if (folder) this.enter(folder);
  };

  /** Without a folder to move into there is nothing to do. */
  moveHandle = () => {
    const target = this.paths.at(-1);
    if (!target) return;
    const refusal = this.items.map((item) => this.refuse(item, target)).findLast(Boolean);
    if (refusal) ModalAlert({ type: ModalType.onlyOne, content: refusal });
    else ModalAlert({ content: '您确定移动至该文件夹下吗？', onPress: () => void this.move(target) });
  };

  private refuse({ id, name, type, parentFolderId }: CloudDiskItem, target: FolderCrumb) {
    const inTheWay =
      type === CloudDiskItemType.folder
        ? this.paths.slice(1).find((folder) => folder.id === id)
        : parentFolderId === target.id
          ? target
          : undefined;
    return inTheWay && `${name}不能移动至${inTheWay.name}`;
  }

  private async move({ id: folderId }: FolderCrumb) {
    const moveInfos = this.items.map((item) => {
      const { id, parentFolderId, spaceType, pathStr } = item;
      return { id, parentFolderId, type: typeBySize(item), spaceType, pathStr };
    });
    await sendAndClose({
      working: '移动文件中...',
      send: () => CloudDiskApi.Move({ folderId, moveInfos, rootId: this.files[0].id }),
      tell: (isDone) => {
        if (isDone) succeed('移动文件成功', 1);
        this.onMoved?.();
      },
    });
  }
}
