import { leancloud, type NormalisedMessage } from '@velku/im';

const { MsgType } = leancloud;

/** A picture or a video of a chat: the picture to show, and for a video what it plays. */
export interface GalleryEntry {
  url: string;
  props: { type: number; videoUrl?: string };
}

type Pictured = Pick<NormalisedMessage, 'type' | 'url' | 'poster'>;

export const isGalleryType = (type: number) => type === MsgType.IMAGE || type === MsgType.VIDEO;

export const galleryEntry = ({ type, url = '', poster = '' }: Pictured): GalleryEntry =>
  type === MsgType.VIDEO ? { url: poster, props: { type, videoUrl: url } } : { url, props: { type } };
