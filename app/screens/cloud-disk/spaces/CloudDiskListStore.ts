import { action, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { type CloudDiskItem, CloudDiskScreenType, CloudDiskSpaceType, type FolderCrumb } from '../../../services/cloud-disk/cloudDisk';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { CloudDiskApi, type FolderFilter } from '../api';
import { openSpace, type SpaceParams } from '../openSpace';
import { CloudDiskTool } from '../operations/CloudDiskTool';
import { HostStore } from '../operations/HostStore';
import { ownRootId } from '../ownRoot';

const SHARED_TOP = 'root';

/** What a list shows: a folder, or the one shared item that it was opened for. */
interface Place {
  id?: string;
  isSingle?: boolean;
  /** From the top of the space down to the folder; empty at the top. */
  paths: FolderCrumb[];
}

/** At the top of a space no path is shown. */
const belowTop = (path: FolderCrumb[] = []) => (path.length > 1 ? path : []);

const toolsOf: Partial<Record<CloudDiskScreenType, CloudDiskTool[]>> = {
  [CloudDiskScreenType.MySpace]: [
    CloudDiskTool.Cancel,
    CloudDiskTool.Selection,
    CloudDiskTool.Rename,
    CloudDiskTool.Delete,
    CloudDiskTool.More,
  ],
  [CloudDiskScreenType.Collection]: [CloudDiskTool.Cancel, CloudDiskTool.Selection, CloudDiskTool.CancelCollection],
  [CloudDiskScreenType.Trash]: [CloudDiskTool.Cancel, CloudDiskTool.Selection, CloudDiskTool.Restore, CloudDiskTool.DeleteCompletely],
  [CloudDiskScreenType.Share]: [CloudDiskTool.Cancel, CloudDiskTool.ChangeShare, CloudDiskTool.ShareCollection, CloudDiskTool.ShareRemove],
};

/** One of the four spaces of the current organisation. */
export class CloudDiskListStore extends HostStore {
  /** The place that the rows belong to. It changes only when the rows of another place have arrived. */
  @observable.ref private accessor place: Place | undefined;
  private asked?: Place;
  /** A folder is being opened. It is shown whole, even if a search has found it. */
  private isEntering = false;

  constructor(private opened: SpaceParams) {
    super();
  }

  get type() {
    return this.opened.type;
  }

  get paths() {
    return this.place?.paths ?? [];
  }

  get tools() {
    const tools = toolsOf[this.type] ?? [];
    return this.paths.length < 2 ? tools : tools.filter((tool) => tool !== CloudDiskTool.ChangeShare);
  }

  protected get fetch() {
    switch (this.type) {
      case CloudDiskScreenType.MySpace:
        return CloudDiskApi.GetFiles;
      case CloudDiskScreenType.Trash:
        return CloudDiskApi.TrashList;
      case CloudDiskScreenType.Share:
        return this.asked!.isSingle ? this.fetchSingle : CloudDiskApi.ShareList;
      default:
        return CloudDiskApi.CollectionList;
    }
  }

  protected request(): FolderFilter {
    return { ...this.params, name: this.isEntering ? '' : this.searchString, id: this.asked!.id };
  }

  protected queryOf() {
    return { ...this.params, name: this.searchString };
  }

  /** The screen's parameters belong to the organisation that it was opened in. In another one the list starts at the top. */
  protected async prepare(isElsewhere: boolean, folder?: Place) {
    if (isElsewhere) this.leave();
    this.isEntering = !isElsewhere && !!folder;
    this.asked = (!isElsewhere && folder) || this.place || (await this.start());
  }

  async firstFetchData(least?: number) {
    const { asked, isEntering, $iterator } = this;
    await super.firstFetchData(least);
    if ($iterator !== this.$iterator) return;
    this.arrive(asked!);
    if (isEntering) this.leaveSearch();
  }

  openFileHandle = (item: CloudDiskItem) => {
    const { id, path, spaceType } = item;
    if (this.type !== CloudDiskScreenType.Collection) return void this.reload({ id, paths: belowTop(path) });
    if (spaceType === CloudDiskSpaceType.Share) openSpace({ type: CloudDiskScreenType.Share, id });
    else openSpace({ type: CloudDiskScreenType.MySpace, item });
  };

  breadCrumbsPress = ({ id }: FolderCrumb, paths: FolderCrumb[]) =>
    void this.reload({ id, paths: belowTop(paths.slice(0, paths.findIndex((crumb) => crumb.id === id) + 1)) });

  @action private leave() {
    this.opened = { type: this.type };
    this.place = undefined;
  }

  private async start(): Promise<Place> {
    const { type, item, id } = this.opened;
    switch (type) {
      case CloudDiskScreenType.MySpace:
        return item ? { id: item.id, paths: belowTop(item.path) } : { id: await ownRootId(), paths: [] };
      case CloudDiskScreenType.Share:
        return id ? { id, isSingle: true, paths: [] } : { id: SHARED_TOP, paths: [] };
      default:
        return { paths: [] };
    }
  }

  /**
   * Rows tell the path to the folder that holds them. Somebody may have moved or renamed a folder on it since it was opened. A search can
   * also find what lies deeper.
   */
  @action private arrive(place: Place) {
    const above = this.pageData[0]?.path?.slice(0, -1);
    const leadsHere = place.isSingle || above?.at(-1)?.id === place.id;
    this.place = above && leadsHere ? { ...place, paths: belowTop(above) } : place;
  }

  private fetchSingle = async (filter: FolderFilter) => {
    const front = screenInFront();
    const {
      data: [item],
    } = await CloudDiskApi.ShareListSearch(filter);
    if (item) return { data: [item], total: 1 };
    const isNarrowed = !!filter.name || this.hasFilters;
    if (!isNarrowed && front.isInFront())
      ModalAlert({ type: ModalType.onlyOne, content: '当前文件已被文件的所有者取消共享', onPress: front.goBack });
    return { data: [], total: 0 };
  };
}
