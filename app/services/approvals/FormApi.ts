import { apiHzClient } from '../http/HttpClient';
import { pagedGet } from '../http/pagedCalls';
import { isTestBuild } from '../isTestBuild';
import type { FlowTask } from './AuditDetailInterFace';

/** A form that can be filled in for a kind of record. */
export interface FormTemplateRef {
  id: string;
  name: string;
}

/** What a form was filled in for: a record of one of the platform's functions. */
export interface FunctionLink {
  funcSecondId?: string;
  /** The kind of record. */
  funcSubId?: string;
  recordId?: string;
}

/** A field that the process looks at; templates bring more about it. */
export interface ProcessField {
  id: string;
  [detail: string]: unknown;
}

export interface ProcessTemplate {
  id: string;
  templateKey: string;
  /** JSON. Has a `childNode` if there are approvers or people to copy. */
  body: string;
  status: string;
  createdAt: string;
  createdBy: string;
  updatedAt: string;
}

export interface FormTemplateModel {
  formTemplate: {
    flowFormTemplate: {
      id: string;
      name: string;
      /** JSON: the items. */
      body: string;
      /** JSON: the fields whose values choose a branch of the process. */
      conditionComponents?: string;
      /** JSON: the fields whose values name its persons. */
      approvalComponents?: string;
    };
  };
  /** Undefined if there is no approval. */
  procTemplate?: ProcessTemplate;
}

/** A step of the process that submitting the form would start. */
export interface PlannedTask extends Pick<FlowTask, 'taskType'> {
  candidateList?: { userId: string; userName: string }[];
  /** The user may add people to copy. */
  chooseCopyer?: boolean;
}

export interface FilledValue {
  id: string;
  value?: any;
}

export interface FormSubmission {
  templateId: string;
  startUserName?: string;
  formInstFuncRelDto: FunctionLink;
  /** The call that the form is about. */
  callRecordId?: string;
  templateKey?: string;
  formValue: (FilledValue & { componentName: string })[];
  tasks: PlannedTask[];
  suiteType?: string;
}

export interface FormRecord {
  formId: string;
  name: string;
  userName: string;
  createdAt: string;
}

export interface WorkForm extends FormTemplateRef {
  icon?: string;
}

/** Calls about forms: templates, approval processes and submitted records. */
export const FormApi = {
  getTemplates: (subFunc?: string) => apiHzClient.getList<FormTemplateRef>('/form/getTemplatesBySubFunc', { params: { subFunc } }),

  getRecodeList: pagedGet<FormRecord, FunctionLink>('/form/instFuncRel', apiHzClient),

  getPreviewFormMOdel: (formId: string, QRcode: string) => apiHzClient.get('/form/getPreviewData', { params: { formId, QRcode } }),

  /** The approval process that these values would start. */
  getPreviewProlMOdel(formValue: FilledValue[], startUserName: string | undefined, templateKey: string, templateId: string) {
    if (isTestBuild()) console.log('[forms]', formValue, startUserName, templateKey, templateId);
    return apiHzClient.postRecord<{ flowTaskList?: PlannedTask[] }>('/form/getDynamicPreviewData', {
      formValue,
      startUserName,
      templateKey,
      templateId,
    });
  },

  getFormMOdel: (id: string) => apiHzClient.getRecord<FormTemplateModel>('/form/temp', { params: { id } }),

  publishForm: (submission: FormSubmission) => apiHzClient.post('/flow/submit/approve', submission),

  upLoadFile: (file: unknown, templateId: string, componentName: string) =>
    apiHzClient.post('/form/qiniu/save', { file, templateId, componentName }, { headers: { 'Content-Type': 'multipart/form-data' } }),

  /** Removes a file that was uploaded for a form. */
  deleteFile: (url: string) => apiHzClient.delete('/form/qiniu/del', { params: { url } }),

  /** The forms that the user may fill in at any time. */
  getWorkForm: (type: number) => apiHzClient.getList<WorkForm>('/form/self', { params: { type }, isQuiet: 'refused' }),

  /** The working time between two moments, in hours (0) or days (1). */
  getLeaveDuration: async (start: string, end: string, unit: number) =>
    (await apiHzClient.post<number>('/suite/getLeaveDuration', { startDate: start, endDate: end, durationType: unit })) ?? 0,

  /** How many punch corrections the user has requested this month. */
  getRepairCount: async (userId: string) => (await apiHzClient.get<number>('suite/getRepairCount', { params: { userId } })) ?? 0,
};
