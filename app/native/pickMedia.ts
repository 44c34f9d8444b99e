import { getDocumentAsync } from 'expo-document-picker';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { Platform } from 'react-native';

const QUALITY = 0.8;

const FROM_GALLERY: ImagePickerOptions = {
  mediaTypes: ['images', 'videos'],
  allowsMultipleSelection: true,
  quality: QUALITY,
  // iPhones store pictures in a format that browsers and older phones can't show.
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  // Videos that an iPhone keeps in the cloud come from there; otherwise it would hand over nothing.
  shouldDownloadFromNetwork: true,
};

export interface PickedMedia {
  uri: string;
  name: string;
  width: number;
  height: number;
  size: number;
  /** MIME type. */
  type: string;
}

/** Android names the type of the original, but may hand over a JPEG made from it. */
const typeOf = ({ uri, mimeType, type }: ImagePickerAsset) => (/\.jpe?g$/i.test(uri) ? 'image/jpeg' : mimeType || `${type ?? ''}/`);

const media = (asset: ImagePickerAsset): PickedMedia => ({
  uri: asset.uri,
  name: asset.fileName ?? asset.uri.split('/').pop()!,
  width: asset.width,
  height: asset.height,
  size: asset.fileSize ?? 0,
  type: typeOf(asset),
});

/** Kinds that may move or be transparent. */
const KEPT = /\.(gif|webp|png|bmp)$/i;

async function compress(picture: PickedMedia) {
  if (!picture.type.startsWith('image/') || KEPT.test(picture.uri)) return picture;
  const original = ImageManipulator.manipulate(picture.uri);
  const photo = await original.renderAsync();
  const saved = await photo.saveAsync({ format: SaveFormat.JPEG, compress: QUALITY });
  photo.release();
  original.release();
  return { ...picture, ...saved, type: 'image/jpeg' };
}

/** Empty if the user picks nothing. The same holds for the functions below. */
export async function pickFromGallery() {
  if (Platform.OS !== 'android') return ((await launchImageLibraryAsync(FROM_GALLERY)).assets ?? []).map(media);
  // Android's picker makes a still picture of every GIF that it compresses, so it hands over the originals.
  const { assets } = await launchImageLibraryAsync({ ...FROM_GALLERY, quality: 1 });
  const pictures: PickedMedia[] = [];
  // One after the other: a photo takes some 50 MB while it is compressed.
  for (const picture of (assets ?? []).map(media)) pictures.push(await compress(picture).catch(() => picture));
  return pictures;
}

export const allowCamera = async () => (await requestCameraPermissionsAsync()).granted;

/** The permission for the camera must have been granted before. */
export async function takePhoto(settings?: ImagePickerOptions) {
  const { assets } = await launchCameraAsync({ mediaTypes: ['images'], quality: QUALITY, ...settings });
  return (assets ?? []).map(media);
}

/** Pictures of forms are small and keep the time and place at which they were taken. */
const FOR_FORMS: ImagePickerOptions = { mediaTypes: ['images'], quality: 0.5, exif: true };

export async function pickFormPictures(most: number) {
  const { assets } = await launchImageLibraryAsync({
    ...FROM_GALLERY,
    ...FOR_FORMS,
    allowsMultipleSelection: most > 1,
    selectionLimit: most,
  });
  // Browsers ignore the limit.
  return (assets ?? []).slice(0, most).map(media);
}

export const takeFormPhoto = () => takePhoto(FOR_FORMS);

export async function pickDocument() {
  const { assets } = await getDocumentAsync({ type: '*/*' });
  return (assets ?? []).map(({ uri, name, size = 0, mimeType = '' }) => ({ uri, name, size, type: mimeType }));
}
