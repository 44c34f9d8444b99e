import { computed } from 'mobx';
import { versionHistory, type VersionEntry } from '../../services/versionHistory';
import { createAsyncIterator, PagedListStore } from '../../ui/paging';

export class HistoryVersionStore extends PagedListStore<VersionEntry> {
  createIterator() {
    this.$iterator = createAsyncIterator(versionHistory.list, { version: DeviceInfo.version });
  }

  @computed get dataLengthIndex() {
    return this.pageData.length - 1;
  }

  @computed get dataEmpty() {
    return this.pageData.length === 0;
  }
}
