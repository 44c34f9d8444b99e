import { storageTokens } from '../storageTokens';
import type { Call, Endpoints } from './endpoint';

export const uploads: Endpoints = {
  'GET api/common/qiniu/token': ({ world }) => storageTokens(world).forUpload('public'),

  'POST api/clouddisk/upload/token': ({ world }) => storageTokens(world).forUpload('private'),

  'GET api/clouddisk/download/url'({ world, query }: Call<unknown, { baseUrl: string }>) {
    const address = new URL(query.baseUrl, 'http://localhost');
    const token = storageTokens(world).forReading(address.pathname);
    return `${query.baseUrl}${address.search ? '&' : '?'}token=${token}`;
  },
};
