import { FormApi } from '../services/approvals/FormApi';
import { AddressBookApi } from '../services/contacts/AddressBookApi';
import { InfoLibApi } from '../services/parents/InfoLibApi';
import { Qiniu } from '../services/utils';
import type { EngineServices } from './contract';

/** What controls ask of the platform, for a form to hand to its engine. */
export const platformServices = {
  upload: async (path) => Qiniu.uploadFile(path, await AddressBookApi.getUploadToken()),
  deleteQiniu: FormApi.deleteFile,
  getTimeDuration: FormApi.getLeaveDuration,
  getRepairCount: FormApi.getRepairCount,
  getUser: InfoLibApi.getUser,
} satisfies EngineServices;
