import type { FormFillResult } from '../../../forms/write/contract';
import type { FilledValue, FormSubmission, PlannedTask } from '../../../services/approvals/FormApi';

export interface FormPageParams {
  formId: string;
  /** The kind of record. */
  routeId?: string;
  /** The function that the record belongs to. */
  parentId?: string;
  recordId?: string;
  callRecordId?: string;
  title?: string;
  callBack?: (submission: FormSubmission) => void;
}

export interface LocalFormPageParams extends FormPageParams {
  /** What was handed back before. */
  fillData?: { formValue: FilledValue[]; tasks: PlannedTask[] };
  refundApproveValue?: Record<string, any>;
}

/** What a form page makes of a filled-in form. */
export function submissionOf(params: Partial<FormPageParams>, result: Omit<FormFillResult, 'suiteType'>): FormSubmission {
  const { parentId, routeId, recordId, callRecordId } = params;
  const { templateId, startUserName, templateKey, formValues: formValue, tasks } = result;
  const formInstFuncRelDto = { funcSecondId: parentId, funcSubId: routeId, recordId };
  return { templateId, startUserName, formInstFuncRelDto, callRecordId, templateKey, formValue, tasks };
}
