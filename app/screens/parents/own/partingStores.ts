import { action, observable } from 'mobx';
import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import type { Rule } from '../../../forms/rules';
import { screenInFront, type screenOf } from '../../../navigation/NavigationService';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { AddressBookApi, type DictionaryType } from '../../../services/contacts/AddressBookApi';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { notice } from '../../../services/notices/notice';
import { ParentApi } from '../../../services/parents/ParentApi';
import { RecordStore } from '../../../ui/loading/RecordStore';

const tell = () => emitAppEvent('RefreshParent');
const close = ({ endAt }: ReturnType<typeof screenOf>) => endAt('ParentTopTab');

/** Why the user parts with parents: reasons that the institution has set, and a remark. */
abstract class PartingStore implements FormPageStore {
  readonly form = new FormObject();
  readonly reasonList = new RecordStore('加载中...', () => AddressBookApi.getParentConst(this.dictionary));

  constructor(
    protected readonly ids: string[],
    private readonly dictionary: DictionaryType,
  ) {
    void this.reasonList.loadQuietly();
  }

  /** Whether the form can only be sent once the reasons have loaded. */
  protected get needsReasons() {
    return false;
  }

  protected abstract readonly texts: { working: string; done: string };

  protected abstract send(reason?: string, remark?: string): Promise<unknown>;

  submit = async () => {
    const { reasonList, needsReasons, texts } = this;
    const screen = screenInFront();
    if (needsReasons && !reasonList.data) await reasonList.load();
    const values = await this.form.validateFields();
    if (!values || (needsReasons && !reasonList.data)) return;
    await sendAndClose({ ...texts, screen, send: () => this.send(values.reason?.[0], values.mark), tell, close });
  };
}

export class TransferReasonStore extends PartingStore {
  protected readonly texts = { working: '转让中...', done: '转让成功' };

  constructor(
    ids: string[],
    private readonly userId: string,
  ) {
    super(ids, 'parent_transfer');
  }

  protected send(reason?: string, remark?: string) {
    return ParentApi.transferParent(this.ids, this.userId, reason, remark);
  }
}

export class GiveUpReasonStore extends PartingStore {
  protected readonly texts = { working: '放弃...', done: '放弃成功' };
  /** A reason is required only if the institution has set up any. */
  readonly reasonRules: Rule[] = [
    { validator: (_, value, report) => report(value?.length || !this.reasonList.data?.length ? undefined : '请选择放弃原因') },
  ];
  /** Whether the parents can be reached. */
  @observable accessor phoneValid = true;

  constructor(ids: string[]) {
    super(ids, 'discard_reason');
  }

  protected get needsReasons() {
    return this.phoneValid;
  }

  /** Explains why there is nothing to choose from, instead of opening an empty picker. */
  explainMissingReasons = () => (this.reasonList.data ? notice.text('请在电脑配置放弃原因') : this.reasonList.load());

  @action.bound setPhoneValid(isValid: boolean) {
    this.phoneValid = isValid;
  }

  protected send(reason?: string, remark?: string) {
    return ParentApi.giveUpParent(this.ids, this.phoneValid, reason, remark);
  }
}
