import { action, observable } from 'mobx';
import { AddressBookApi, type AddressBookTenant } from '../../../../services/contacts/AddressBookApi';
import { LazyRequest } from '../../../../ui/loading/attempt';

export class SelectTenantsStore {
  /** Missing until it is loaded. */
  @observable.ref accessor tenantList: AddressBookTenant[] | undefined;

  initData = () => LazyRequest(async () => this.show(await AddressBookApi.getAllTenants()), '数据加载中');

  @action private show(tenants: AddressBookTenant[]) {
    this.tenantList = tenants;
  }
}
