import { notice } from '../../services/notices/notice';
import { LazyRequest } from '../loading/attempt';

/**
 * Waits for what the user picks. The phone's picker has closed long before a long video is converted, or a photo has come from the cloud: a
 * toast shows that meanwhile. If one photo can't be read, iPhones hand over none of those that were picked with it.
 */
export async function picked<Media>(choice: () => Promise<Media>) {
  let media: Media | undefined;
  const pick = async () => void (media = await choice());
  await LazyRequest(pick, '处理中...', () => notice.text('照片或视频读取失败，若存于云端，请联网后重试', 3));
  return media;
}
