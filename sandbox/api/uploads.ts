import { keyOf, storage } from '../objectStorage';
import { checkReader } from './cloud-disk/cloudDisk';
import { type Call, type Endpoints, Refused } from './endpoint';
import { checkFaceReader } from './lessons/faces';

export const uploads: Endpoints = {
  'GET api/common/qiniu/token': ({ world }) => storage(world).issueToken(),

  'POST api/clouddisk/upload/token': ({ world }) => storage(world).issueToken(true),

  'GET api/clouddisk/download/url'(call: Call<unknown, { baseUrl: string }>) {
    const { query } = call;
    if (!URL.canParse(query.baseUrl)) throw new Refused('文件地址不正确');
    checkReader(call, keyOf(query.baseUrl));
    checkFaceReader(call, keyOf(query.baseUrl));
    return storage(call.world).linkTo(query.baseUrl);
  },
};
