import type { PickedMedia } from '../native/pickMedia';
import { AddressBookApi } from '../services/contacts/AddressBookApi';
import { tellRefusal } from '../services/http/tellRefusal';
import { notice } from '../services/notices/notice';
import { Qiniu } from '../services/utils';
import { showLoading } from '../ui/loading/loading';

/** Stores one after the other, and resolves with the addresses of those that were stored. */
export async function uploadEach(pictures: PickedMedia[], loadingText: string) {
  const addresses: string[] = [];
  let isOneLost = false;
  for (const { uri } of pictures) {
    const removeToast = showLoading(loadingText);
    try {
      // Without a token the user has been told why: the other pictures would only wait for the same answer.
      const token = await AddressBookApi.getUploadToken().catch((error) => void tellRefusal(error));
      if (!token) break;
      addresses.push(await Qiniu.uploadFile(uri, token));
    } catch (error) {
      console.log('[forms]', error);
      isOneLost = true;
    } finally {
      removeToast();
    }
  }
  if (isOneLost) notice.fail('上传失败');
  return addresses;
}
