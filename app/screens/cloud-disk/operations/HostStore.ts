import { action, observable } from 'mobx';
import { OpenType, type CloudDiskItem } from '../../../services/cloudDisk';
import { ListStore, Selection } from '../../../ui/paging';
import type { FileFilter } from '../api';
import { CloudDiskFileActions } from './CloudDiskFileActions';
import { CloudDiskTool } from './CloudDiskTool';

export interface PreviewedItem {
  item?: CloudDiskItem;
  openType: OpenType;
  visible: boolean;
}

/** Page store of a list whose files can be worked on: one at a time in the action modal, many in the edit mode. */
export abstract class HostStore extends ListStore<CloudDiskItem, Pick<FileFilter, 'category'>> {
  readonly selection = new Selection<CloudDiskItem>();

  @observable accessor editMode = false;
  @observable.ref accessor previewObj: PreviewedItem = { openType: OpenType.NotOpen, visible: false };

  /** Rows that were loaded anew are not ticked. */
  async firstFetchData() {
    const rows = this.pageData;
    await super.firstFetchData();
    if (this.pageData !== rows) this.selection.clear();
  }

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
    CloudDiskFileActions[CloudDiskTool.Collection](items, isAdded, () => this.initIterator());
}
