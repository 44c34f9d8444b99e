import { Image } from 'react-native';
import { pickDocument, type PickedMedia, pickFromGallery, takePhoto } from '../../../native/pickMedia';
import { videoPoster } from '../../../native/videoPoster';
import { mayTakePhoto } from '../../../ui/pictures/mayTakePhoto';
import { picked } from '../../../ui/pictures/picked';

type Size = { width: number; height: number };

type Send = (kind: string, content: unknown) => Promise<unknown>;

/** True for the iPhone's own picture format, which browsers and older phones can't show. */
const isForeign = (type: string) => /hei[cf]/.test(type);

const kindOf = (type: string) => ['image', 'video'].find((kind) => type.startsWith(kind));

/** Sends the pictures, videos and files that the user picks. */
export class ChatMedia {
  constructor(private send: Send) {}

  private sendMedia = ({ type, ...content }: PickedMedia) => {
    const kind = kindOf(type);
    return kind && this.send(kind, content);
  };

  /** One that fails doesn't stop the others. */
  private sendAll = (media: PickedMedia[] = []) => Promise.allSettled(media.map(this.sendMedia));

  onSelectFromGallery = async () => this.sendAll(await picked(pickFromGallery));

  onSelectFromCamera = async () => {
    if (await mayTakePhoto()) await this.sendAll(await picked(takePhoto));
  };

  /** Sends a picked file. Pictures and videos are sent as such if their size can be read. */
  onSelectFromDocument = async () => {
    for (const file of (await picked(pickDocument)) ?? []) {
      const measured = kindOf(file.type) && !isForeign(file.type) && (await this.measure(file).catch(() => undefined));
      const sent = measured ? this.sendMedia({ ...file, width: measured.width, height: measured.height }) : this.send('file', file);
      await Promise.allSettled([sent]);
    }
  };

  private async measure({ uri, type }: { uri: string; type: string }): Promise<Size> {
    if (kindOf(type) === 'video') return videoPoster(uri);
    return new Promise<Size>((resolve, reject) => Image.getSize(uri, (width, height) => resolve({ width, height }), reject));
  }
}
