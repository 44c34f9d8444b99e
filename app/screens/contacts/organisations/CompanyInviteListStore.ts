import { isRefused, ResponseErrorCode } from '../../../services/http/refusal';
import { announceUserEnvChanged, UserEnvChangedType } from '../../../services/session/userEnvChanged';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { runOnce } from '../../../ui/loading/attempt';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { ContactsInviteApi, type Invitation } from '../api';
import { CompanyInviteStatus } from './CompanyInviteStatus';

export class CompanyInviteListStore extends RecordStore<Invitation[]> {
  constructor() {
    super('数据加载中...', ContactsInviteApi.getInviteList);
  }

  get dataList() {
    return this.data;
  }

  initData = this.load;

  handleInvite = (id: string, isAgree: boolean) =>
    runOnce(
      '',
      async () => {
        await ContactsInviteApi.handleInvite(id, isAgree);
        this.markAnswered(id, isAgree);
        await this.loadQuietly();
        announceUserEnvChanged(UserEnvChangedType.org);
      },
      this.explain,
    );

  /** An invitation may have been taken back, or answered although the reply got lost. The list then shows that, too. */
  private explain = (error: unknown) => {
    if (!isRefused(error)) return void this.loadQuietly();
    const { code, message } = error.response.data;
    if (code === ResponseErrorCode.PAGE_HANDLE) ModalAlert({ type: ModalType.onlyOne, content: message, onPress: this.initData });
  };

  /** Marks an invitation as answered, because the list may fail to load again. */
  private markAnswered(id: string, isAgree: boolean) {
    const status = isAgree ? CompanyInviteStatus.agree : CompanyInviteStatus.refuse;
    this.setData(this.dataList?.map((invitation) => (invitation.id === id ? { ...invitation, status } : invitation)));
  }
}
