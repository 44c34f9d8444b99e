import { computed } from 'mobx';
import { type VersionEntry, versionHistory } from '../../../services/updates/versionHistory';
import { ListStore, type RequestOf } from '../../../ui/paging';

export class HistoryVersionStore extends ListStore<VersionEntry> {
  fetch = versionHistory.list;

  request(): RequestOf<typeof versionHistory.list> {
    return { version: DeviceInfo.version };
  }

  @computed get dataLengthIndex() {
    return this.pageData.length - 1;
  }

  @computed get dataEmpty() {
    return this.pageData.length === 0;
  }
}
