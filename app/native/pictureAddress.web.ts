import { Asset } from 'expo-asset';

export const pictureAddress = (picture: number) => Asset.fromModule(picture).uri;
