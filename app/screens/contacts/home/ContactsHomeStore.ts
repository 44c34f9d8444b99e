import { action, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { AddressBookApi, type AddressBookTenant } from '../../../services/contacts/AddressBookApi';
import { extra } from '../../../services/http/refusal';
import { LazyRequest } from '../../../ui/loading/attempt';
import { ContactsInviteApi } from '../api';

export class ContactsHomeStore {
  private opened = false;

  @observable accessor unReadCompanyInviteCount = 0;
  /** Missing until it is loaded. */
  @observable.ref accessor tenantList: AddressBookTenant[] | undefined;
  @observable accessor hasFailed = false;

  initData = (silent = false) => (silent ? this.load().catch(this.tellFailure) : LazyRequest(this.load, '数据加载中', this.tellFailure));

  refresh = () => this.initData(true);

  /** The screen already loads when it opens, so its first focus is skipped. */
  onFocus = () => {
    if (this.opened) void this.refresh();
    this.opened = true;
  };

  onClickArch = (tenant: AddressBookTenant) => navigate('CompanyArchScreen', { org: tenant, tenantId: tenant.id });

  private load = async () => {
    const [{ count = 0 }, tenants] = await Promise.all([
      extra(ContactsInviteApi.getUnReadInviteCount(), { count: this.unReadCompanyInviteCount }),
      AddressBookApi.getAllTenants(),
    ]);
    this.show(count, tenants);
  };

  @action.bound private tellFailure() {
    this.hasFailed = true;
  }

  @action private show(count: number, tenants: AddressBookTenant[]) {
    this.unReadCompanyInviteCount = count;
    this.tenantList = tenants;
  }
}
