import { allowCamera } from '../../native/pickMedia';
import { notice } from '../../services/notices/notice';

/** Phones don't ask again after the first refusal. Without a message the button would seem broken. */
export async function mayTakePhoto() {
  const isAllowed = await allowCamera();
  if (!isAllowed) notice.text('没有相机权限，无法拍照');
  return isAllowed;
}
