import { storage } from '../objectStorage';
import { Refused, type Call, type Endpoints } from './endpoint';

export const uploads: Endpoints = {
  'GET api/common/qiniu/token': ({ world }) => storage(world).issueToken(),

  'POST api/clouddisk/upload/token': ({ world }) => storage(world).issueToken(true),

  'GET api/clouddisk/download/url'({ world, query }: Call<unknown, { baseUrl: string }>) {
    if (!URL.canParse(query.baseUrl)) throw new Refused('文件地址不正确');
    return storage(world).linkTo(query.baseUrl);
  },
};
