import type { PickedMedia } from '../native/pickMedia';
import { AddressBookApi } from '../services/contacts/AddressBookApi';
import { notice } from '../services/notices/notice';
import { currentLogin } from '../services/session/login';
import { Qiniu } from '../services/utils';
import { attempt } from '../ui/loading/attempt';

/** After so many failures in a row the other pictures would only wait for the same answer. */
const PATIENCE = 2;

/** Stores one after the other, and resolves with the addresses of those that were stored. */
export async function uploadEach(pictures: PickedMedia[], loadingText: string) {
  const login = currentLogin();
  const addresses: string[] = [];
  let failures = 0;
  for (const { uri } of pictures) {
    if (failures === PATIENCE || login.isOver) break;
    const store = async () => void addresses.push(await Qiniu.uploadFile(uri, await AddressBookApi.getUploadToken()));
    failures = (await attempt(loadingText, store)) ? 0 : failures + 1;
  }
  if (addresses.length < pictures.length && !login.isOver) notice.fail('上传失败');
  return addresses;
}
