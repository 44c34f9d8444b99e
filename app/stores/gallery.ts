import { MsgType } from '../im/constants';
import type { NormalisedMessage } from '../im/normaliseMessage';

/** A picture or video in the chat's viewer. For videos `url` is the poster picture. */
export interface GalleryEntry {
  url: string;
  props: { type: number; videoUrl?: string };
}

type Pictured = Pick<NormalisedMessage, 'type' | 'url' | 'poster'>;

export const isGalleryType = (type: number) => type === MsgType.IMAGE || type === MsgType.VIDEO;

export const galleryEntry = ({ type, url = '', poster = '' }: Pictured): GalleryEntry =>
  type === MsgType.VIDEO ? { url: poster, props: { type, videoUrl: url } } : { url, props: { type } };
