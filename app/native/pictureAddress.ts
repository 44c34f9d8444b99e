import { Image } from 'react-native';

/** Where a picture of the app itself lies, which changes with a hot update. */
export const pictureAddress = (picture: number) => Image.resolveAssetSource(picture).uri;
