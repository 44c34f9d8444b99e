import { action, observable } from 'mobx';
import type { FilledValue, PlannedTask } from '../../services/approvals/FormApi';
import { notice } from '../../services/notice';
import { oneAtATime } from '../../services/oneAtATime';
import { tellRefusal } from '../../services/tellRefusal';
import type { UserInfo } from '../../services/userInfo';
import { showLoading } from '../../ui/loading';
import type { EngineServices } from '../contract';
import type { FormItem } from '../DynamicForm';
import { FormObject, type FormValues } from '../FormObject';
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
  /** Who fills in the form, under the name that it shall carry. */
  info: Pick<UserInfo, 'name' | 'userId' | 'phone'>;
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
  @observable accessor hasFailed = false;

  process?: FormProcess;
  private templateKey?: string;
  private isOpen = true;

  constructor(private readonly options: FormWriteOptions) {}

  load = async () => {
    this.isOpen = true;
    this.setFailed(false);
    const removeToast = showLoading('加载中···');
    try {
      await this.loadRows();
    } catch (error) {
      if (!this.isOpen) return;
      this.setFailed(true);
      tellRefusal(error);
    } finally {
      removeToast();
    }
  };

  close = () => {
    this.isOpen = false;
  };

  /** Hands the form over, or says what is missing. */
  submit = oneAtATime(async () => {
    const { form, items, process, options } = this;
    if (!items || !this.isInFront()) return;
    await this.waitForAnswers();
    const values = await form.validateFields();
    if (!values) return notice.text(faultIn(items, form));
    const tasks = process ? await this.waitForTasks(process, values) : [];
    if (!tasks || !this.isOpen) return;
    await options.callBack({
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

  /** A row that nobody can fill in may still wait for the platform, or may have failed to load. */
  private async waitForAnswers() {
    const answers = this.form.settleQuestions();
    if (answers) await answers.finally(showLoading('提交中...'));
  }

  /** Another value may need another approver: nothing is handed over before it is known who decides on it. */
  private async waitForTasks(process: FormProcess, values: FormValues) {
    const removeToast = showLoading('提交中...');
    try {
      return await process.tasksFor(values);
    } finally {
      removeToast();
    }
  }

  private async loadRows() {
    const { formId, androidKey, iosKey, info, requests, fillData, refundApproveValue } = this.options;
    const model = await requests.getFormModel(formId);
    const { id, body, conditionComponents, approvalComponents } = model.formTemplate.flowFormTemplate;
    const template = JSON.parse(body);
    const regions = needsRegions(template) ? await requests.getAddress() : undefined;
    const rows = rowsOf(template, {
      androidKey,
      iosKey,
      user: info,
      regions,
      suiteValue: refundApproveValue,
      filled: fillData?.formValue,
    });
    this.templateKey = model.procTemplate?.templateKey;
    if (hasProcess(model))
      this.process = new FormProcess({
        items: rows,
        fields: [...readFields(conditionComponents), ...readFields(approvalComponents)],
        ask: (formValue) => requests.getPreviewProModel(formValue, info.name, this.templateKey!, id),
        earlier: fillData?.tasks,
      });
    if (this.isOpen) this.setItems(rows.map((row) => withRequiredRule(row, this.form)));
  }

  @action private setItems(items: FormItem[]) {
    this.items = items;
  }

  @action private setFailed(hasFailed: boolean) {
    this.hasFailed = hasFailed;
  }
}
