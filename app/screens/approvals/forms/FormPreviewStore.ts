import { action, observable } from 'mobx';
import type { Person } from '../../../forms/controls/VkContact';
import type { FormItem } from '../../../forms/DynamicForm';
import type { TemplateItem } from '../../../forms/template/settings';
import { formRequests } from '../../../forms/write/contract';
import { entryOf, type ProcessEntry } from '../../../forms/write/ProcessPanel';
import { hasProcess, needsRegions, readFields, rowsOf } from '../../../forms/write/templateRows';
import { screenInFront } from '../../../navigation/NavigationService';
import type { FilledValue, FormTemplateModel, PlannedTask, ProcessField } from '../../../services/approvals/FormApi';
import type { Region } from '../../../services/contacts/AddressBookApi';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { FormMapKeys } from '../../../services/settings';
import { newestOnly } from '../../../services/utils/newestOnly';
import { LazyRequest } from '../../../ui/loading/attempt';

declare module '../../../services/notices/appEvents' {
  interface AppEvents {
    /** The fields that decide on the process of a previewed form have new values. */
    elementName: [ProcessField[]];
  }
}

export interface FormPreviewParams {
  formId: string;
  QRcode?: string;
  name?: string;
  title?: string;
}

/** Numbers, truth values and dates count as empty. */
const isEmpty = (value: any) => value == null || Object.keys(value).length === 0;

const withValue = (fields: ProcessField[], id: string, value: unknown) =>
  fields.map((field) => (field.id === id ? { ...field, value } : field));

export class FormPreviewStore {
  @observable.ref accessor dynamicContent: Partial<FormTemplateModel> = {};
  @observable.ref accessor dynamicForm: FormItem[] = [];
  /** The process that the entered values would start. */
  @observable.ref accessor data: ProcessEntry[] = [];
  /** False while a field that names the approvers has no value yet. */
  @observable accessor getIsApprovalComponent = true;

  conditionComponents: ProcessField[] = [];
  approvalComponents: ProcessField[] = [];
  totalValues: ProcessField[] = [];
  originFormValue: FilledValue[] = [];
  saveNullElements: string[] = [];

  private readonly beginLoading = newestOnly();
  private readonly beginAsking = newestOnly();

  constructor(
    private readonly params: FormPreviewParams,
    private readonly setTitle: (title: string) => void,
  ) {}

  initData = () => {
    const { navigate } = screenInFront();
    return LazyRequest(this.load, '加载中···', () => navigate('ChatHomeScreen'));
  };

  private load = async () => {
    const isNewest = this.beginLoading();
    const model = await formRequests.getFormModel(this.params.formId);
    if (!isNewest()) return;
    this.setContent(model);
    const { body, name } = model.formTemplate.flowFormTemplate;
    await this.setDynamicForm(JSON.parse(body));
    if (!isNewest() || !model.procTemplate) return;
    this.setTitle(name);
    if (hasProcess(model)) this.beginProcess(model);
  };

  @action.bound onRefresh() {
    this.dynamicContent = {};
    this.dynamicForm = [];
    this.data = [];
    this.conditionComponents = [];
    this.approvalComponents = [];
    this.totalValues = [];
    this.saveNullElements = [];
    this.getIsApprovalComponent = true;
    void this.initData();
  }

  @action.bound onChange(id: string, value: any) {
    if (this.conditionComponents.some((field) => field.id === id)) this.takeCondition(id, value);
    if (value && this.approvalComponents.some((field) => field.id === id)) this.takeApproval(id, value);
  }

  getProlInstance = (values: ProcessField[]) => {
    this.originFormValue = this.originFormValue.map((entry) => {
      const field = values.findLast(({ id }) => id === entry.id);
      return field ? { id: entry.id, value: field.value } : entry;
    });
    return this.requestProlInstance();
  };

  /** The picker opens with those who get a copy now; whoever is chosen there takes their place. */
  addContacts(open: (params: object) => void) {
    const copies = this.data.findLast(({ type }) => type === 'copy');
    const selectedContacts = (copies?.approvalData ?? []).map(({ userId, userName }) => ({ userId, name: userName, selected: true }));
    open({ selectedContacts, callBack: this.setCopies });
  }

  @action private setContent(model: FormTemplateModel) {
    this.dynamicContent = model;
  }

  private async setDynamicForm(items: TemplateItem[]) {
    let regions: Region[] = [];
    if (needsRegions(items)) {
      try {
        regions = await formRequests.getAddress();
      } catch (error) {
        console.log('[forms]', error);
        return;
      }
    }
    this.showForm(rowsOf(items, { ...FormMapKeys, user: userInfo!, regions }));
  }

  @action private showForm(items: FormItem[]) {
    this.dynamicForm = items;
    this.originFormValue = items.map(({ props }) => ({ id: [props.id].flat()[0], value: props.initialValue }));
  }

  @action private beginProcess({ formTemplate }: FormTemplateModel) {
    const { conditionComponents, approvalComponents } = formTemplate.flowFormTemplate;
    this.conditionComponents = readFields(conditionComponents);
    this.approvalComponents = readFields(approvalComponents);
    this.getIsApprovalComponent = !this.approvalComponents.length;
    if (!this.conditionComponents.length) void this.requestProlInstance();
  }

  private takeCondition(id: string, value: unknown) {
    this.conditionComponents = withValue(this.conditionComponents, id, value);
    const field = this.conditionComponents.find((condition) => condition.id === id)!;
    const names = Object.keys(field);
    this.saveNullElements = [
      ...this.saveNullElements.filter((name) => !names.includes(name)),
      ...names.filter((name) => isEmpty(field[name])),
    ];
    if (this.saveNullElements.length) return;
    this.replaceValues(this.conditionComponents);
    if (this.getIsApprovalComponent) emitAppEvent('elementName', this.totalValues);
  }

  private takeApproval(id: string, value: unknown) {
    this.getIsApprovalComponent = true;
    this.approvalComponents = withValue(this.approvalComponents, id, value);
    this.replaceValues(this.approvalComponents);
    emitAppEvent('elementName', this.totalValues);
  }

  private replaceValues(fields: ProcessField[]) {
    const ids = fields.map(({ id }) => id);
    this.totalValues = [...this.totalValues.filter(({ id }) => !ids.includes(id)), ...fields];
  }

  /** A late reply that belongs to earlier values must not be shown. */
  private async requestProlInstance() {
    const isNewest = this.beginAsking();
    const { formTemplate, procTemplate } = this.dynamicContent;
    try {
      const { flowTaskList } = await formRequests.getPreviewProModel(
        this.originFormValue,
        this.params.name,
        procTemplate!.templateKey,
        formTemplate!.flowFormTemplate.id,
      );
      if (isNewest()) this.setProcess(flowTaskList);
    } catch (error) {
      // The client tells of it; the process shown before stays.
      console.log('[forms]', error);
    }
  }

  @action private setProcess(tasks: PlannedTask[] = []) {
    this.data = tasks.map(entryOf);
  }

  @action.bound private setCopies(persons: Person[] = []) {
    const approvalData = persons.map(({ userId, name }) => ({ userId, userName: name }));
    this.data = this.data.map((entry) => (entry.type === 'copy' ? { ...entry, approvalData } : entry));
  }
}
