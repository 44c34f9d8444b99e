import { Image } from 'react-native';
import { pickDocument, pickFromGallery, takePhoto, type PickedMedia } from '../../../native/pickMedia';
import { videoPoster } from '../../../native/videoPoster';
import { mayTakePhoto } from '../../../ui/pictures/mayTakePhoto';

type Size = { width: number; height: number };

type Send = (kind: string, content: unknown) => Promise<unknown>;

/** The iPhone's own kind of picture, which browsers and older phones don't show. */
const isForeign = (type: string) => /hei[cf]/.test(type);

const kindOf = (type: string) => ['image', 'video'].find((kind) => type.startsWith(kind));

/** Pictures, videos and files that the user picks go out as if they had been typed. */
export class ChatMedia {
  constructor(private send: Send) {}

  private sendMedia = ({ type, ...content }: PickedMedia) => {
    const kind = kindOf(type);
    return kind && this.send(kind, content);
  };

  /** Each is refused or fails by itself. */
  private sendAll = (picked: PickedMedia[]) => Promise.allSettled(picked.map(this.sendMedia));

  onSelectFromGallery = async () => this.sendAll(await pickFromGallery());

  onSelectFromCamera = async () => {
    if (await mayTakePhoto()) await this.sendAll(await takePhoto());
  };

  /** A picture or a video goes out as one, as long as its size can be told. */
  onSelectFromDocument = async () => {
    for (const file of await pickDocument()) {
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
