import { getThumbnailAsync } from 'expo-video-thumbnails';

export interface Picture {
  uri: string;
  width: number;
  height: number;
}

/** The first picture of a video, as a file. */
export const videoPoster = (uri: string): Promise<Picture> => getThumbnailAsync(uri, { time: 0 });
