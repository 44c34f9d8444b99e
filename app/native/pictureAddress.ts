import { Image } from 'react-native';

/** The address of one of the app's own pictures. It changes with a hot update. */
export const pictureAddress = (picture: number) => Image.resolveAssetSource(picture).uri;
