import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { Platform } from 'react-native';

export interface Photo {
  uri: string;
  width: number;
  height: number;
}

export interface Crop {
  originX: number;
  originY: number;
  width: number;
  height: number;
}

/** An iPhone's picker is still closing when it answers, and what opens meanwhile over the whole screen never shows. */
const CLOSES_IN = Platform.OS === 'ios' ? 700 : 0;

/** Nothing when the user thinks better of it. The camera has been allowed before. */
export async function takePhoto(from: 'camera' | 'gallery'): Promise<Photo | undefined> {
  const { assets } = await (from === 'camera' ? launchCameraAsync : launchImageLibraryAsync)({ mediaTypes: ['images'] });
  if (!assets) return;
  const closed = new Promise((resolve) => setTimeout(resolve, CLOSES_IN));
  // A phone held upright stores its pictures lying down: from here on width and height are those that are seen.
  const upright = await ImageManipulator.manipulate(assets[0].uri).renderAsync();
  const photo = await upright.saveAsync({ format: SaveFormat.JPEG });
  await closed;
  return photo;
}

/** The part of a photo, scaled to a square of this many pixels; yields where the new picture lies. */
export async function cropPhoto({ uri }: Photo, part: Crop, size: number) {
  const cropped = await ImageManipulator.manipulate(uri).crop(part).resize({ width: size, height: size }).renderAsync();
  return (await cropped.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })).uri;
}
