import { getThumbnailAsync } from 'expo-video-thumbnails';

export interface Picture {
  uri: string;
  width: number;
  height: number;
}

/** Saves the first frame of a video as a picture. */
export const videoPoster = (uri: string): Promise<Picture> => getThumbnailAsync(uri, { time: 0 });
