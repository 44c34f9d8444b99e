import { action, observable } from 'mobx';
import { navigate, screenInFront } from '../../../navigation/NavigationService';
import { AuditApi, type AuditOpinion } from '../../../services/approvals/AuditApi';
import type { AuditOpinionType } from '../../../services/approvals/AuditDetailInterFace';
import { ToldAlready } from '../../../services/http/refusal';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { notice } from '../../../services/notices/notice';
import { oneAtATime } from '../../../services/utils/oneAtATime';
import { attempt } from '../../../ui/loading/attempt';

export interface AuditOpinionParams extends Pick<AuditOpinion, 'procId' | 'taskId' | 'suiteType'> {
  opinionType: `${AuditOpinionType}`;
  /** Whoever decides this task has to write an opinion. */
  approveOpinion?: boolean;
  /** Loads the approval below this page anew, and tells whether it still waits for the user. */
  isAwaited: () => Promise<boolean>;
}

export interface Contact {
  userId: string;
  name: string;
}

const LONGEST = 50;

export class AuditOpinionStore {
  @observable accessor text = '';
  /** Whom the approval is shared with. The picker hands back nothing when nobody is chosen. */
  @observable.ref accessor contacts: Contact[] | undefined = [];

  constructor(
    private readonly params: AuditOpinionParams,
    /** Closes the opinion and the approval under it, wherever they lie by then. */
    private readonly leave: () => void,
  ) {}

  @action.bound setContacts(contacts?: Contact[]) {
    this.contacts = contacts;
  }

  @action.bound onInputChange(text: string) {
    this.text = text;
  }

  /** A phone counts an emoji as two. */
  get maxLength() {
    const { length } = [...this.text];
    const room = length < LONGEST ? 1 : 0;
    return LONGEST + this.text.length - length + room;
  }

  /** Some keyboards paste a line break as the two characters \n. */
  get inputValue() {
    return [...this.text.replaceAll('\\n', '').trim()].slice(0, LONGEST).join('');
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

  private decide = async (opinion: AuditOpinion) => {
    const { code, message } = (await AuditApi.sendAuditOpinion(opinion)) ?? {};
    if (!code) return;
    notice.text(message || String(code));
    throw new ToldAlready();
  };

  sendAuditOptionRequest = oneAtATime(async () => {
    const { procId, taskId, suiteType, opinionType } = this.params;
    const sharePersonList = this.contacts?.map(({ userId }) => userId);
    const opinion = { procId, taskId, suiteType, status: opinionType!, remark: this.inputValue, sharePersonList };
    const screen = screenInFront();
    const isSent = await attempt('请求中', () => this.decide(opinion));
    if (isSent) this.leave();
    emitAppEvent('AuditListScreenNeedChange');
    // The approval below says what was decided.
    if (!isSent && !(await this.params.isAwaited())) screen.goBack();
  });
}
