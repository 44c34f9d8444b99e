import { apiHzClient } from '../http/HttpClient';

/** The release notes of one version. There is an entry for each version that the phone ran. */
export interface VersionEntry {
  version: string;
  updateDate: Date | string;
  updateDetail?: string[];
}

export const versionHistory = {
  list: (params: { version: string }, page: number, size: number) =>
    apiHzClient.getPage<VersionEntry>('soft-update-history/list', { params: { ...params, page, size } }),

  save: (entry: VersionEntry) => apiHzClient.post('soft-update-history/save', entry, { isQuiet: true }),
};
