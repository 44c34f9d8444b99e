import { getDocumentAsync } from 'expo-document-picker';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  type ImagePickerAsset,
  type ImagePickerOptions,
} from 'expo-image-picker';

const QUALITY = 0.8;

const FROM_GALLERY: ImagePickerOptions = {
  mediaTypes: ['images', 'videos'],
  allowsMultipleSelection: true,
  quality: QUALITY,
  // Browsers and older phones don't show what an iPhone keeps them as.
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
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

/** Android tells how the album keeps a photo, and hands over a JPEG. */
const typeOf = ({ uri, mimeType, type }: ImagePickerAsset) => (/\.jpe?g$/i.test(uri) ? 'image/jpeg' : mimeType || `${type ?? ''}/`);

const media = (asset: ImagePickerAsset): PickedMedia => ({
  uri: asset.uri,
  name: asset.fileName ?? asset.uri.split('/').pop()!,
  width: asset.width,
  height: asset.height,
  size: asset.fileSize ?? 0,
  type: typeOf(asset),
});

/** Whoever picks nothing gets an empty list, here and below. */
export async function pickFromGallery() {
  const { assets } = await launchImageLibraryAsync(FROM_GALLERY);
  return (assets ?? []).map(media);
}

export const allowCamera = async () => (await requestCameraPermissionsAsync()).granted;

/** The camera has been allowed before. */
export async function takePhoto(settings?: ImagePickerOptions) {
  const { assets } = await launchCameraAsync({ mediaTypes: ['images'], quality: QUALITY, ...settings });
  return (assets ?? []).map(media);
}

/** What is filed with a form: small, and with the time and place at which it was taken. */
const FOR_FORMS: ImagePickerOptions = { mediaTypes: ['images'], quality: 0.5, exif: true };

export async function pickFormPictures(most: number) {
  const { assets } = await launchImageLibraryAsync({
    ...FROM_GALLERY,
    ...FOR_FORMS,
    allowsMultipleSelection: most > 1,
    selectionLimit: most,
  });
  // A browser lets people choose more.
  return (assets ?? []).slice(0, most).map(media);
}

export const takeFormPhoto = () => takePhoto(FOR_FORMS);

export async function pickDocument() {
  const { assets } = await getDocumentAsync({ type: '*/*' });
  return (assets ?? []).map(({ uri, name, size = 0, mimeType = '' }) => ({ uri, name, size, type: mimeType }));
}
