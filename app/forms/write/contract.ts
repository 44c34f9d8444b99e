import { type FilledValue, FormApi, type FormTemplateModel, type PlannedTask } from '../../services/approvals/FormApi';
import { AddressBookApi, type Region } from '../../services/contacts/AddressBookApi';
import { InfoLibApi } from '../../services/parents/InfoLibApi';
import { getOwnName } from '../../services/session/ownName';
import type { EngineServices } from '../contract';
import type { StoredItem } from '../record/storedValues';

/** A form as it was filled in, with those who decide on it. */
export interface FormFillResult {
  /** Who filled it in. */
  startUserName: string;
  templateId: string;
  templateKey?: string;
  formValues: StoredItem[];
  tasks: PlannedTask[];
  /** The kind of the application in the form, if there is one. */
  suiteType: string;
}

export interface FormRequests extends Pick<EngineServices, 'getTimeDuration' | 'getRepairCount' | 'getUser'> {
  getFormModel(id: string): Promise<FormTemplateModel>;
  getPreviewProModel(
    formValue: FilledValue[],
    startUserName: string | undefined,
    templateKey: string,
    templateId: string,
  ): Promise<{ flowTaskList?: PlannedTask[] }>;
  getUploadToken(): Promise<string>;
  deleteQiNiu(url: string): Promise<unknown>;
  getAddress(): Promise<Region[]>;
  getOwnName(): Promise<string>;
}

/** What form pages ask of the platform. */
export const formRequests: FormRequests = {
  getFormModel: FormApi.getFormMOdel,
  getPreviewProModel: FormApi.getPreviewProlMOdel,
  getUploadToken: AddressBookApi.getUploadToken,
  deleteQiNiu: FormApi.deleteFile,
  getTimeDuration: FormApi.getLeaveDuration,
  getRepairCount: FormApi.getRepairCount,
  getUser: InfoLibApi.getUser,
  getAddress: InfoLibApi.getAddress,
  getOwnName,
};
