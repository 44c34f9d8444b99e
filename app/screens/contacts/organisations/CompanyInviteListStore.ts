import { action, observable } from 'mobx';
import { announceUserEnvChanged, UserEnvChangedType } from '../../../services/userEnvChanged';
import { LazyRequest } from '../../../ui/attempt';
import { tryOrAlert } from '../../../ui/tryOrAlert';
import { ContactsInviteApi, type Invitation } from '../api';
import { CompanyInviteStatus } from './CompanyInviteStatus';

export class CompanyInviteListStore {
  @observable.ref accessor dataList: Invitation[] | undefined;

  initData = () => LazyRequest(this.load, '数据加载中...');

  /** An invitation may have been taken back, which the list then shows. */
  handleInvite = (id: string, isAgree: boolean) =>
    tryOrAlert(
      '',
      async () => {
        await ContactsInviteApi.handleInvite(id, isAgree);
        this.markAnswered(id, isAgree);
        await this.load().catch(() => {});
        announceUserEnvChanged(UserEnvChangedType.org);
      },
      this.initData,
    );

  private load = async () => this.show(await ContactsInviteApi.getInviteList());

  @action private show(invitations: Invitation[]) {
    this.dataList = invitations;
  }

  /** Marks an invitation as answered, because the list may fail to load again. */
  private markAnswered(id: string, isAgree: boolean) {
    const status = isAgree ? CompanyInviteStatus.agree : CompanyInviteStatus.refuse;
    this.show((this.dataList ?? []).map((invitation) => (invitation.id === id ? { ...invitation, status } : invitation)));
  }
}
