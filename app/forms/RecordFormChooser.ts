import { action, observable } from 'mobx';
import { navigate, screenInFront } from '../navigation/NavigationService';
import { FormApi, type FormSubmission, type FormTemplateRef } from '../services/approvals/FormApi';
import { notice } from '../services/notices/notice';
import { StorageHelper } from '../services/session/StorageHelper';
import { ChoiceAlert } from '../ui/dialogs/ChoiceAlert';
import { attempt } from '../ui/loading/attempt';

interface RecordRequest {
  /** The kind of record. Each kind has its own form templates. */
  routeId?: string;
  /** The id of the parent or student that the form is about. */
  recordId?: string;
  callRecordId?: string;
}

interface FirstValues {
  /** Earlier answers, to be changed. */
  fillData?: Pick<FormSubmission, 'formValue' | 'tasks'>;
  /** A refund that the opener has put together. */
  refundApproveValue?: object;
}

interface FormRequest extends RecordRequest, FirstValues {
  formId: string;
}

interface RecordFormOptions extends RecordRequest {
  parentId?: string;
  /** Called whenever a form opens, for the values with which it begins. */
  firstValues?: () => FirstValues;
  /** Gets what was submitted. */
  callBack?: (submission: FormSubmission) => void;
}

type OfferedTemplate = FormTemplateRef & { checked: boolean };

/** Opens the form for a kind of record. If there are several, the user chooses one. */
export class RecordFormChooser {
  /** The template chosen last, by kind of record. */
  readonly recordSelectId: Record<string, string | null> = {};
  @observable.ref accessor formTemplates: OfferedTemplate[] = [];
  /** The titles of their pages, by template. */
  private readonly names = new Map<string, string>();

  constructor(
    readonly options: RecordFormOptions = {},
    /** The kinds of record for which the phone remembers the last chosen template. */
    private readonly routeIds: string[] = [],
    /** `LocalFormDetailScreen` hands the filled form back to the caller instead of submitting it. */
    private readonly page: 'FormDetailScreen' | 'LocalFormDetailScreen' = 'FormDetailScreen',
  ) {
    for (const routeId of routeIds) void this.remember(routeId);
  }

  @action.bound setFormTemplates(templates: OfferedTemplate[]) {
    this.formTemplates = templates;
  }

  addRecordHandle = async (request: RecordRequest = {}) => {
    const { routeId = '', callRecordId, recordId } = { ...this.options, ...request };
    const screen = screenInFront();
    let templates: FormTemplateRef[] = [];
    const isAnswered = await attempt('获取表单...', async () => {
      templates = await FormApi.getTemplates(routeId);
    });
    if (!isAnswered || !screen.isInFront()) return;
    if (!Array.isArray(templates) || !templates.length) return notice.text('请在电脑端添加表单模板');
    for (const { id, name } of templates) this.names.set(id, name);
    if (templates.length === 1) return this.navigateToForm({ formId: templates[0].id, routeId, callRecordId, recordId });
    this.setFormTemplates(templates.map((template) => ({ ...template, checked: template.id === this.recordSelectId[routeId] })));
    this.showModal(routeId, callRecordId, recordId);
  };

  navigateToForm(params: FormRequest) {
    const { firstValues, ...options } = this.options;
    const title = this.names.get(params.formId);
    const all = { parentId: 'MyCustomer', title, ...options, ...firstValues?.(), ...params };
    navigate(this.page, { ...all, recordId: all.recordId || all.callRecordId });
  }

  showModal(routeId: string, callRecordId?: string, recordId?: string) {
    ChoiceAlert({
      title: '选择需要填写的表单名称：',
      data: this.formTemplates,
      onChoose: ({ id }) => {
        this.recordSelectId[routeId] = id;
        if (this.routeIds.includes(routeId)) void StorageHelper.set(routeId, id);
      },
      onPress: (chosen) => chosen && this.navigateToForm({ formId: chosen.id, routeId, callRecordId, recordId }),
    });
  }

  private async remember(routeId: string) {
    const id = await StorageHelper.get<string>(routeId);
    // The user may have chosen another template meanwhile.
    this.recordSelectId[routeId] ??= id;
  }
}
