import { getDocumentAsync } from 'expo-document-picker';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync, type ImagePickerAsset } from 'expo-image-picker';

const QUALITY = 0.8;

export interface PickedMedia {
  uri: string;
  name: string;
  width: number;
  height: number;
  size: number;
  /** MIME type. */
  type: string;
}

const media = ({ uri, fileName, width, height, fileSize = 0, mimeType = '', type }: ImagePickerAsset): PickedMedia => ({
  uri,
  name: fileName ?? uri.split('/').pop()!,
  width,
  height,
  size: fileSize,
  type: mimeType || `${type ?? ''}/`,
});

/** Whoever picks nothing gets an empty list, here and below. */
export async function pickFromGallery() {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images', 'videos'], allowsMultipleSelection: true, quality: QUALITY });
  return (assets ?? []).map(media);
}

export async function takePhoto() {
  const { granted } = await requestCameraPermissionsAsync();
  const { assets } = granted ? await launchCameraAsync({ mediaTypes: ['images'], quality: QUALITY }) : { assets: null };
  return (assets ?? []).map(media);
}

export async function pickDocument() {
  const { assets } = await getDocumentAsync({ type: '*/*' });
  return (assets ?? []).map(({ uri, name, size = 0, mimeType = '' }) => ({ uri, name, size, type: mimeType }));
}
