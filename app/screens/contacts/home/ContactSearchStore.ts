import { action, computed, observable } from 'mobx';
import { AddressBookApi, type OrgMember } from '../../../services/contacts/AddressBookApi';
import { notice } from '../../../services/notices/notice';
import { newestOnly } from '../../../services/utils/newestOnly';
import { LazyRequest } from '../../../ui/loading/attempt';

export class ContactSearchStore {
  private begin = newestOnly();

  @observable accessor searchString = '';
  @observable.ref accessor listData: OrgMember[] = [];
  @observable accessor searched = false;

  constructor(
    private readonly tenantId: string,
    private readonly orgId?: string,
  ) {}

  @computed get wrappedData() {
    return this.listData.length ? [{ items: this.listData }] : [];
  }

  @computed get nothingFound() {
    return this.searched && !!this.searchString && !this.listData.length;
  }

  @action.bound setSearchString(text: string) {
    this.searchString = text;
    if (!text) this.searched = false;
  }

  onCancel = () => this.setSearchString('');

  onSubmit = async (text: string) => {
    if (!text) return notice.text('请输入搜索内容');
    const isNewest = this.begin();
    this.show([], false);
    await LazyRequest(async () => {
      const members = await AddressBookApi.getMemberInOrg(this.tenantId, this.orgId, text);
      if (isNewest()) this.show(members, true);
    }, '搜索中...');
  };

  @action private show(members: OrgMember[], searched: boolean) {
    this.listData = members;
    this.searched = searched;
  }
}
