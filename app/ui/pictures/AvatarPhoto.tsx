import { action, observable } from 'mobx';
import { observer } from 'mobx-react';
import { type Crop, cropPhoto, type Photo, takePhoto } from '../../native/photos';
import { offer } from '../dialogs/offer';
import { mayTakePhoto } from './mayTakePhoto';
import { PhotoCropper } from './PhotoCropper';
import { picked } from './picked';

const AVATAR_SIZE = 500;
const SOURCES = ['camera', 'gallery'] as const;

/** Somebody's new picture: taken or picked, and cut to a square by an `AvatarCropper`. */
export class AvatarPhoto {
  /** The photo that is being cropped. */
  @observable.ref accessor photo: Photo | undefined;

  /** Resolves when the last photo has been handled. */
  pending = Promise.resolve();

  constructor(
    /** Called with the path of the cropped photo. */
    private readonly onChoose: (path: string) => unknown,
  ) {}

  choose = () => offer(['拍一张照片', '从相册中选择一张'], (index) => void this.pick(SOURCES[index]));

  private async pick(source: (typeof SOURCES)[number]) {
    if (source === 'camera' && !(await mayTakePhoto())) return;
    this.setPhoto(await picked(() => takePhoto(source)));
  }

  @action.bound setPhoto(photo?: Photo) {
    this.photo = photo;
  }

  cancel = () => this.setPhoto();

  onCropped = (part: Crop) => {
    const { photo } = this;
    this.setPhoto();
    this.pending = this.take(photo!, part);
    return this.pending;
  };

  private async take(photo: Photo, part: Crop) {
    await this.onChoose(await cropPhoto(photo, part, AVATAR_SIZE));
  }
}

export const AvatarCropper = observer(({ avatar }: { avatar: AvatarPhoto }) =>
  avatar.photo ? <PhotoCropper photo={avatar.photo} onCancel={avatar.cancel} onChoose={avatar.onCropped} /> : null,
);
