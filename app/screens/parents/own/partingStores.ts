import { action, observable } from 'mobx';
import type { FormObject, FormValues } from '../../../forms/FormObject';
import type { Rule } from '../../../forms/rules';
import { screenInFront } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/appEvents';
import { AddressBookApi, type DictionaryType, type Option } from '../../../services/contacts/AddressBookApi';
import { notice } from '../../../services/notice';
import { ParentApi } from '../../../services/parents/ParentApi';
import type { ParentDetail } from '../../../services/parents/ParentRecord';
import { SentOnce } from '../../../services/SentOnce';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';

/** Why the user parts with parents: reasons that the institution has set, and a remark. */
abstract class PartingStore {
  form: FormObject | null = null;
  @observable.ref accessor reasonList: Option[] = [];
  /** False until the reasons have loaded. Before that an empty list does not mean that there are none. */
  @observable accessor areReasonsKnown = false;
  private loading?: Promise<void>;
  /** If the reply got lost, the parents may belong to somebody else already. */
  private readonly sending = new SentOnce({
    submit: ({ reason, mark }: FormValues) => this.send(reason?.[0], mark),
    list: async () => {
      const details = await Promise.all(this.ids.map(ParentApi.parentDetail));
      return details.every(this.isParted) ? [{}] : [];
    },
    isSame: () => true,
  });

  constructor(
    protected readonly ids: string[],
    private readonly dictionary: DictionaryType,
  ) {
    // The client has told the user of a failure.
    this.loadReasons().catch(() => {});
  }

  /** Asks again if it failed before. */
  loadReasons = () =>
    (this.loading ??= AddressBookApi.getParentConst(this.dictionary)
      .then(this.setReasonList)
      .catch((error) => {
        this.loading = undefined;
        throw error;
      }));

  /** For whoever taps the row before the reasons are there. */
  askForReasons = () => attempt('加载中...', this.loadReasons);

  @action.bound private setReasonList(reasons: Option[]) {
    this.reasonList = reasons;
    this.areReasonsKnown = true;
  }

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  /** Whether the form can only be sent once the reasons have loaded. */
  protected get needsReasons() {
    return false;
  }

  protected abstract readonly texts: { working: string; done: string };

  protected abstract readonly isParted: (parent: ParentDetail) => boolean;

  protected abstract send(reason?: string, remark?: string): Promise<unknown>;

  submit = async () => {
    const screen = screenInFront();
    if (this.needsReasons && !this.areReasonsKnown && !(await attempt(this.texts.working, this.loadReasons))) return;
    const values = await this.form!.validateFields();
    if (!values) return;
    const close = () => {
      emitAppEvent('RefreshParent');
      screen.endAt('ParentTopTab');
    };
    if (!(await attempt(this.texts.working, () => this.sending.send(values, close)))) return;
    await showSuccess(this.texts.done);
    close();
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

  protected readonly isParted = ({ owner }: ParentDetail) => owner?.id === this.userId;

  protected send(reason?: string, remark?: string) {
    return ParentApi.transferParent(this.ids, this.userId, reason, remark);
  }
}

export class GiveUpReasonStore extends PartingStore {
  protected readonly texts = { working: '放弃...', done: '放弃成功' };
  /** A reason is required only if the institution has set up any. */
  readonly reasonRules: Rule[] = [
    { validator: (_, value, report) => report(value?.length || !this.reasonList.length ? undefined : '请选择放弃原因') },
  ];
  /** Whether the parents can be reached. */
  @observable accessor phoneValid = true;

  constructor(ids: string[]) {
    super(ids, 'discard_reason');
  }

  protected readonly isParted = ({ owner, sharer }: ParentDetail) =>
    [owner, ...(sharer ?? [])].every((colleague) => colleague?.id !== userInfo?.userId);

  protected get needsReasons() {
    return this.phoneValid;
  }

  /** Instead of a picker that has nothing to choose from. */
  explainMissingReasons = () => (this.areReasonsKnown ? notice.text('请在电脑配置放弃原因') : this.askForReasons());

  @action.bound setPhoneValid(isValid: boolean) {
    this.phoneValid = isValid;
  }

  protected send(reason?: string, remark?: string) {
    return ParentApi.giveUpParent(this.ids, this.phoneValid, reason, remark);
  }
}
