import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  type ImagePickerAsset,
  type ImagePickerOptions,
} from 'expo-image-picker';

export interface Picture {
  uri: string;
  name: string;
  size: number;
  /** MIME type. */
  type: string;
}

/** An iPhone keeps its photos in a format that few others read, unless a compatible one is asked for. */
const settings: ImagePickerOptions = {
  mediaTypes: ['images'],
  quality: 0.5,
  exif: true,
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

const pictureOf = ({ uri, fileName, fileSize = 0, mimeType = '' }: ImagePickerAsset): Picture => ({
  uri,
  name: fileName ?? uri.split('/').pop()!,
  size: fileSize,
  type: mimeType,
});

/** Whoever picks nothing gets an empty list, here and below. */
export async function pickPictures(most: number) {
  const { assets } = await launchImageLibraryAsync({ ...settings, allowsMultipleSelection: most > 1, selectionLimit: most });
  // A browser lets people choose more.
  return (assets ?? []).slice(0, most).map(pictureOf);
}

export async function photograph() {
  if (!(await requestCameraPermissionsAsync()).granted) return [];
  const { assets } = await launchCameraAsync(settings);
  return (assets ?? []).map(pictureOf);
}
