import { action, computed, observable } from 'mobx';
import { AddressBookApi, type OrgMember } from '../../../services/contacts/AddressBookApi';
import { notice } from '../../../services/notices/notice';
import { RecordStore } from '../../../ui/loading/RecordStore';

export class ContactSearchStore extends RecordStore<OrgMember[], [name: string]> {
  @observable accessor searchString = '';

  constructor(tenantId: string, orgId?: string) {
    super('搜索中...', (name) => AddressBookApi.getMemberInOrg(tenantId, orgId, name));
  }

  get listData() {
    return this.data ?? [];
  }

  get searched() {
    return !!this.data;
  }

  @computed get wrappedData() {
    return this.listData.length ? [{ items: this.listData }] : [];
  }

  @computed get nothingFound() {
    return this.searched && !!this.searchString && !this.listData.length;
  }

  @action.bound setSearchString(text: string) {
    this.searchString = text;
    // That nobody was found says nothing of the next name.
    if (!text && !this.listData.length) this.setData();
  }

  onCancel = () => this.setSearchString('');

  onSubmit = async (text: string) => {
    if (!text) return notice.text('请输入搜索内容');
    this.setData();
    await this.load(text);
  };
}
