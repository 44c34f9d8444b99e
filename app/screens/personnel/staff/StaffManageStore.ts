import { action, computed, observable } from 'mobx';
import { TenantUserType } from '../../../services/contacts/tenantUser';
import { attempt, LazyRequest } from '../../../ui/loading/attempt';
import { showSuccess } from '../../../ui/loading/loading';
import { StaffApi, type StaffMember, type SubDepartment } from '../api';

export type StaffRow =
  { org: SubDepartment } | { temp: StaffMember } | { official: StaffMember } | { title: string } | { isInvitation: true };

/** One level of an organisation: its departments, who is about to join them, and who has. */
export class StaffManageStore {
  @observable.ref accessor orgList: SubDepartment[] = [];
  @observable.ref accessor tempUser: StaffMember[] = [];
  @observable.ref accessor officialUser: StaffMember[] = [];
  @observable private accessor isLoaded = false;

  constructor(private readonly orgId: string) {}

  /** Missing until the level is there: what did not load is not empty. */
  @computed get rows(): StaffRow[] | undefined {
    if (!this.isLoaded) return undefined;
    const { orgList, tempUser, officialUser } = this;
    return [
      ...orgList.map((org) => ({ org })),
      ...(tempUser.length ? [{ title: '待激活成员' }] : []),
      ...tempUser.map((temp) => ({ temp })),
      ...(officialUser.length ? [{ title: '组织成员' }] : []),
      ...officialUser.map((official) => ({ official })),
      { isInvitation: true },
    ];
  }

  initData = () =>
    LazyRequest(async () => {
      const { orgId } = this;
      const [orgs, temp, official] = await Promise.all([
        StaffApi.getOrgDep(orgId),
        StaffApi.getOrgStaff(orgId, TenantUserType.temp),
        StaffApi.getOrgStaff(orgId, TenantUserType.official),
      ]);
      this.show(orgs, temp, official);
    }, '数据加载中');

  /** The level loads anew after a failure: a colleague may have been quicker, or only the reply got lost. */
  onInVite = async (id: string) => {
    let invited: StaffMember[] = [];
    const isDone = await attempt('邀请中...', async () => {
      await StaffApi.inviteJoin(id);
      invited = await StaffApi.getOrgStaff(this.orgId, TenantUserType.temp);
    });
    if (!isDone) return void (await this.initData());
    await showSuccess('已邀请');
    this.setTempUser(invited);
  };

  /** The same after a deletion. */
  deleteInvite = async (id: string) => {
    await attempt('删除中...', () => StaffApi.deleteTempStaff(id));
    await this.initData();
  };

  @action private setTempUser(members: StaffMember[]) {
    this.tempUser = members;
  }

  @action private show(orgs: SubDepartment[], temp: StaffMember[], official: StaffMember[]) {
    this.orgList = orgs;
    this.tempUser = temp;
    this.officialUser = official;
    this.isLoaded = true;
  }
}
