import { action, observable } from 'mobx';
import type { RequestError } from '../../../services/HttpClient';
import { ResponseErrorCode } from '../../../services/refusal';
import { announceUserEnvChanged, UserEnvChangedType } from '../../../services/userEnvChanged';
import { LazyRequest } from '../../../ui/attempt';
import { showLoading } from '../../../ui/loading';
import { ModalAlert, ModalType } from '../../../ui/ModalAlert';
import { ContactsInviteApi, type Invitation } from '../api';
import { CompanyInviteStatus } from './CompanyInviteStatus';

export class CompanyInviteListStore {
  @observable.ref accessor dataList: Invitation[] | undefined;

  initData = () => LazyRequest(this.load, '数据加载中...');

  handleInvite = async (id: string, isAgree: boolean) => {
    const removeLoading = showLoading();
    try {
      await ContactsInviteApi.handleInvite(id, isAgree);
      this.markAnswered(id, isAgree);
      await this.load().catch(() => {});
      announceUserEnvChanged(UserEnvChangedType.org);
    } catch (error) {
      this.explain(error as RequestError);
    } finally {
      removeLoading();
    }
  };

  private load = async () => this.show(await ContactsInviteApi.getInviteList());

  @action private show(invitations: Invitation[]) {
    this.dataList = invitations;
  }

  /** Marks an invitation as answered, because the list may fail to load again. */
  private markAnswered(id: string, isAgree: boolean) {
    const status = isAgree ? CompanyInviteStatus.agree : CompanyInviteStatus.refuse;
    this.show((this.dataList ?? []).map((invitation) => (invitation.id === id ? { ...invitation, status } : invitation)));
  }

  /** Only refusals of this kind are shown here, for example when the invitation was taken back. */
  private explain({ response }: RequestError) {
    if (response?.data?.code !== ResponseErrorCode.PAGE_HANDLE) return;
    ModalAlert({ type: ModalType.onlyOne, content: response.data.message, onPress: this.initData });
  }
}
