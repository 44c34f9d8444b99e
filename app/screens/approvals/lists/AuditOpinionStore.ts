import { action, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/appEvents';
import { AuditApi, type AuditOpinion } from '../../../services/approvals/AuditApi';
import type { AuditOpinionType } from '../../../services/approvals/AuditDetailInterFace';
import { notice } from '../../../services/notice';
import { oneAtATime } from '../../../services/oneAtATime';
import { tellRefusal } from '../../../services/tellRefusal';
import { showLoading } from '../../../ui/loading';

export interface AuditOpinionParams extends Pick<AuditOpinion, 'procId' | 'taskId' | 'suiteType'> {
  opinionType: `${AuditOpinionType}`;
  /** Whoever decides this task has to write an opinion. */
  approveOpinion?: boolean;
}

export interface Contact {
  userId: string;
  name: string;
}

export class AuditOpinionStore {
  @observable accessor text = '';
  /** Whom the approval is shared with. The picker hands back nothing when nobody is chosen. */
  @observable.ref accessor contacts: Contact[] | undefined = [];

  constructor(
    private readonly params: Partial<AuditOpinionParams>,
    /** Closes the opinion and the approval under it, wherever they lie by then. */
    private readonly leave: () => void,
  ) {}

  @action.bound setContacts(contacts?: Contact[]) {
    this.contacts = contacts;
  }

  @action.bound onInputChange(text: string) {
    this.text = text;
  }

  /** Some keyboards paste a line break as the two characters \n. */
  get inputValue() {
    return this.text.replaceAll('\\n', '').trim();
  }

  hasInput = () => !!this.inputValue || !!this.contacts?.length;

  clickShare = () => navigate('ContactSelectScreen', { selectedContacts: this.contacts, callBack: this.setContacts });

  checkInputValue() {
    return !this.params.approveOpinion || !!this.inputValue;
  }

  onButtonClick = () => {
    if (this.checkInputValue()) void this.sendAuditOptionRequest();
    else notice.text('请填写审批意见');
  };

  /** Whoever is refused may have been overtaken: the approval below and the lists show what is true now. */
  private tellOutdated() {
    emitAppEvent('AuditRecordOutdated', this.params.procId);
    emitAppEvent('AuditListScreenNeedChange');
  }

  sendAuditOptionRequest = oneAtATime(async () => {
    const { procId, taskId, suiteType, opinionType } = this.params;
    const removeToast = showLoading('请求中');
    try {
      const { code, message } =
        (await AuditApi.sendAuditOpinion({
          procId,
          taskId,
          suiteType,
          status: opinionType!,
          remark: this.inputValue,
          sharePersonList: this.contacts?.map(({ userId }) => userId),
        })) ?? {};
      if (code) {
        notice.text(message || String(code));
        return this.tellOutdated();
      }
      this.leave();
      emitAppEvent('AuditListScreenNeedChange');
    } catch (error) {
      tellRefusal(error);
      this.tellOutdated();
    } finally {
      removeToast();
    }
  });
}
