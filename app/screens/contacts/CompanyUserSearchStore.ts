import { Toast } from '@ant-design/react-native';
import { action, observable } from 'mobx';
import { AddressBookApi, type TenantUser } from '../../services/AddressBookApi';
import { LazyRequest, showLoading } from '../../ui/loading';

export class CompanyUserSearchStore {
  @observable accessor name = '';
  @observable.ref accessor searchData: TenantUser[] = [];

  constructor(private readonly tenantId: string) {}

  @action.bound async onSearch(name: string) {
    this.name = name;
    await LazyRequest(this.load, '查询中');
  }

  onInVite = async (id: string) => {
    const removeLoading = showLoading('邀请中...');
    try {
      await AddressBookApi.inviteTenant(id, this.tenantId);
      await this.load().catch(() => {});
      Toast.success('已邀请', 2);
    } catch {
      // The client has told the user; the button can be pressed again.
    } finally {
      removeLoading();
    }
  };

  /** A reply to an earlier text is dropped. */
  private load = async () => {
    const { name } = this;
    const users = await AddressBookApi.getTenantUserListByName(this.tenantId, name);
    if (name === this.name) this.show(users);
  };

  @action private show(users: TenantUser[]) {
    this.searchData = users;
  }
}
