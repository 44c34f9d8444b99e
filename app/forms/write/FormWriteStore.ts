import { action, observable } from 'mobx';
import type { FilledValue, PlannedTask } from '../../services/approvals/FormApi';
import { notice } from '../../services/notices/notice';
import type { UserInfo } from '../../services/session/userInfo';
import { oneAtATime } from '../../services/utils/oneAtATime';
import { attempt, LazyRequest } from '../../ui/loading/attempt';
import type { EngineServices } from '../contract';
import type { FormItem } from '../DynamicForm';
import { FormObject } from '../FormObject';
import type { FormPageStore } from '../FormPage';
import { storedValues } from '../record/storedValues';
import type { FormFillResult, FormRequests } from './contract';
import { FormProcess } from './FormProcess';
import { faultIn, isSuite, withRequiredRule } from './required';
import { hasProcess, needsRegions, readFields, rowsOf } from './templateRows';

export interface FormWriteOptions {
  formId: string;
  /** The app's keys at the map service. */
  androidKey?: string;
  iosKey?: string;
  /** Who fills in the form. It carries their name in the institution. */
  info: Pick<UserInfo, 'userId' | 'phone'>;
  requests: FormRequests;
  /** What was filled in before. */
  fillData?: { formValue: FilledValue[]; tasks: PlannedTask[] };
  /** A refund that the host has put together. */
  refundApproveValue?: Record<string, any>;
  navigation: NonNullable<EngineServices['navigation']>;
  /** Takes the filled form. If it returns a promise, the form can't be submitted again before that has settled. */
  callBack: (result: FormFillResult) => unknown;
}

export class FormWriteStore implements FormPageStore {
  readonly form = new FormObject();
  @observable.ref accessor items: FormItem[] | undefined;

  process?: FormProcess;
  private templateKey?: string;
  private startUserName = '';
  private isOpen = true;

  constructor(private readonly options: FormWriteOptions) {}

  load = () => LazyRequest(this.loadRows, '加载中···');

  close = () => {
    this.isOpen = false;
  };

  /** Hands the form over, or says what is missing. */
  submit = oneAtATime(async () => {
    const { form, items, process, options } = this;
    if (!items || !this.isInFront()) return;
    // A row that nobody can fill in may still wait for the platform, or may have failed to load.
    await attempt('提交中...', form.settleQuestions);
    if (!this.isOpen) return;
    const values = await form.validateFields();
    if (!values) return notice.text(faultIn(items, form));
    let tasks: PlannedTask[] | undefined = [];
    // Another value may need another approver: nothing is handed over before it is known who decides on it.
    if (process) await attempt('提交中...', async () => (tasks = await process.tasksFor(values)));
    if (!tasks || !this.isOpen) return;
    await options.callBack({
      startUserName: this.startUserName,
      templateId: options.formId,
      templateKey: this.templateKey,
      formValues: storedValues(items, values),
      tasks,
      suiteType: items.find(isSuite)?.componentName ?? '',
    });
    // The page is still open, so the platform refused the form, perhaps because other people have to decide now.
    if (this.isInFront()) process?.askAgain(form.getFieldsValue());
  });

  /** A second tap can come while the page closes after it was submitted. */
  private isInFront() {
    return this.isOpen && (this.options.navigation.isFocused?.() ?? true);
  }

  private loadRows = async () => {
    const { formId, androidKey, iosKey, info, requests, fillData, refundApproveValue } = this.options;
    const [model, name] = await Promise.all([requests.getFormModel(formId), requests.getOwnName()]);
    const { id, body, conditionComponents, approvalComponents } = model.formTemplate.flowFormTemplate;
    const template = JSON.parse(body);
    const regions = needsRegions(template) ? await requests.getAddress() : undefined;
    const rows = rowsOf(template, {
      androidKey,
      iosKey,
      user: { ...info, name },
      regions,
      suiteValue: refundApproveValue,
      filled: fillData?.formValue,
    });
    this.startUserName = name;
    this.templateKey = model.procTemplate?.templateKey;
    if (hasProcess(model))
      this.process = new FormProcess({
        items: rows,
        fields: [...readFields(conditionComponents), ...readFields(approvalComponents)],
        ask: (formValue) => requests.getPreviewProModel(formValue, name, this.templateKey!, id),
        earlier: fillData?.tasks,
      });
    this.setItems(rows.map((row) => withRequiredRule(row, this.form)));
  };

  @action private setItems(items: FormItem[]) {
    this.items = items;
  }
}
