import type { Picture } from './videoPoster';

/** Earlier frames may be empty. */
const MOMENT = 0.1;

export async function videoPoster(uri: string): Promise<Picture> {
  const video = document.createElement('video');
  Object.assign(video, { muted: true, playsInline: true, preload: 'auto', src: uri });
  await new Promise((resolve, reject) => {
    video.onseeked = resolve;
    video.onerror = () => reject(video.error);
    video.onloadeddata = () => (video.currentTime = MOMENT);
  });
  const { videoWidth: width, videoHeight: height } = video;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')!.drawImage(video, 0, 0);
  const picture = await new Promise<Blob>((resolve) => canvas.toBlob((blob) => resolve(blob!), 'image/jpeg', 0.8));
  return { uri: URL.createObjectURL(picture), width, height };
}
