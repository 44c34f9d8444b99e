import { action, observable } from 'mobx';
import { type CloudDiskItem, OpenType } from '../../../services/cloud-disk/cloudDisk';
import { TenantEnv } from '../../../services/session/TenantEnv';
import { ListStore, Selection } from '../../../ui/paging';
import type { TypeFilter } from '../api';
import { CloudDiskFileActions } from './CloudDiskFileActions';
import { CloudDiskTool } from './CloudDiskTool';

export interface PreviewedItem {
  item?: CloudDiskItem;
  openType: OpenType;
  visible: boolean;
}

/** Page store of a list whose files can be worked on: one at a time in the action modal, many in the edit mode. */
export abstract class HostStore extends ListStore<CloudDiskItem, TypeFilter> {
  readonly selection = new Selection<CloudDiskItem>();

  @observable accessor editMode = false;
  @observable.ref accessor previewObj: PreviewedItem = { openType: OpenType.NotOpen, visible: false };

  private orgId?: string | null;

  /** When the organisation has changed, its files are removed at once, even if the new ones fail to load. */
  async createIterator(arg?: unknown) {
    const orgId = await TenantEnv.getOrgID();
    const isElsewhere = this.orgId !== undefined && this.orgId !== orgId;
    this.orgId = orgId;
    if (isElsewhere) this.dropRows();
    await this.prepare(isElsewhere, arg);
    super.createIterator();
  }

  /** Called before the request is built. The organisation may have changed since the last load. */
  protected async prepare(_isElsewhere: boolean, _arg?: unknown) {}

  /** Unticks all rows when others have been loaded. */
  async firstFetchData(least?: number) {
    const rows = this.pageData;
    await super.firstFetchData(least);
    if (this.pageData !== rows) this.selection.clear();
  }

  /** After a failure: the files may be gone although the reply got lost, or somebody was quicker. Those that are still there stay ticked. */
  catchUp = async () => {
    const ticked = this.checkedItems.map(({ id }) => id);
    await this.renewQuietly();
    for (const item of this.pageData) if (ticked.includes(item.id) && !this.selection.has(item)) this.selection.toggle(item);
  };

  get checkedItems() {
    return this.pageData.filter(this.selection.has);
  }

  @action.bound toggleMode(isOn: boolean) {
    this.editMode = isOn;
    if (!isOn) this.selection.clear();
  }

  checkAll = () => {
    if (!this.selection.hasAll(this.pageData)) this.selection.toggleAll(this.pageData);
  };

  @action.bound previewFile(item: CloudDiskItem, openType: OpenType) {
    this.previewObj = { item, openType, visible: true };
  }

  @action.bound closePreviewModal() {
    this.previewObj = { ...this.previewObj, visible: false };
  }

  collectionHandle = (items: CloudDiskItem[], isAdded: boolean) =>
    CloudDiskFileActions[CloudDiskTool.Collection](items, isAdded, this.renew);
}
