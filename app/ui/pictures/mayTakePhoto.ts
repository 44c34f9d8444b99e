import { allowCamera } from '../../native/pickMedia';
import { notice } from '../../services/notice';

/** After the first refusal phones ask no more: without a word the button would seem dead. */
export async function mayTakePhoto() {
  const isAllowed = await allowCamera();
  if (!isAllowed) notice.text('没有相机权限，无法拍照');
  return isAllowed;
}
