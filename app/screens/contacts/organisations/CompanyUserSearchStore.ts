import { AddressBookApi, type TenantUser } from '../../../services/contacts/AddressBookApi';
import { attempt } from '../../../ui/loading/attempt';
import { showSuccess } from '../../../ui/loading/loading';
import { RecordStore } from '../../../ui/loading/RecordStore';

export class CompanyUserSearchStore extends RecordStore<TenantUser[], [name: string]> {
  private name = '';

  constructor(private readonly tenantId: string) {
    super('查询中', (name) => AddressBookApi.getTenantUserListByName(tenantId, name));
  }

  get searchData() {
    return this.data ?? [];
  }

  onSearch = (name: string) => {
    this.name = name;
    return this.load(name);
  };

  onInVite = async (id: string) => {
    const invited = await attempt('邀请中...', async () => {
      await AddressBookApi.inviteTenant(id, this.tenantId);
      await this.loadQuietly(this.name);
    });
    if (invited) await showSuccess('已邀请');
  };
}
