import { apiHzClient } from '../http/HttpClient';
import { pagedGet } from '../http/pagedCalls';

/** The release notes of one version. There is an entry for each version that the phone ran. */
export interface VersionEntry {
  version: string;
  updateDate: Date | string;
  updateDetail?: string[];
}

export const versionHistory = {
  list: pagedGet<VersionEntry, { version: string }>('soft-update-history/list', apiHzClient),

  save: (entry: VersionEntry) => apiHzClient.post('soft-update-history/save', entry, { isQuiet: true }),
};
