import { action, observable } from 'mobx';
import { AddressBookApi, type TenantUser } from '../../../services/contacts/AddressBookApi';
import { attempt, LazyRequest } from '../../../ui/loading/attempt';
import { showSuccess } from '../../../ui/loading/loading';

export class CompanyUserSearchStore {
  @observable accessor name = '';
  @observable.ref accessor searchData: TenantUser[] = [];

  constructor(private readonly tenantId: string) {}

  @action.bound async onSearch(name: string) {
    this.name = name;
    await LazyRequest(this.load, '查询中');
  }

  onInVite = async (id: string) => {
    const invited = await attempt('邀请中...', async () => {
      await AddressBookApi.inviteTenant(id, this.tenantId);
      await this.load().catch(() => {});
    });
    if (invited) await showSuccess('已邀请');
  };

  /** Ignores replies to an earlier search text. */
  private load = async () => {
    const { name } = this;
    const users = await AddressBookApi.getTenantUserListByName(this.tenantId, name);
    if (name === this.name) this.show(users);
  };

  @action private show(users: TenantUser[]) {
    this.searchData = users;
  }
}
