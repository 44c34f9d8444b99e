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

/** An iPhone's picker is still closing when it returns its result. A full-screen dialog that opens before it has closed never shows. */
const CLOSES_IN = Platform.OS === 'ios' ? 700 : 0;

/** Undefined if the user cancels. The permission for the camera must have been granted before. */
export async function takePhoto(from: 'camera' | 'gallery'): Promise<Photo | undefined> {
  const { assets } = await (from === 'camera' ? launchCameraAsync : launchImageLibraryAsync)({ mediaTypes: ['images'] });
  if (!assets) return;
  const closed = new Promise((resolve) => setTimeout(resolve, CLOSES_IN));
  // Phones store upright pictures rotated. This turns them, so that width and height are right from here on.
  const upright = await ImageManipulator.manipulate(assets[0].uri).renderAsync();
  const photo = await upright.saveAsync({ format: SaveFormat.JPEG });
  await closed;
  return photo;
}

/** Cuts a part out of a photo and scales it to a square of `size` pixels. Returns the new picture's address. */
export async function cropPhoto({ uri }: Photo, part: Crop, size: number) {
  const cropped = await ImageManipulator.manipulate(uri).crop(part).resize({ width: size, height: size }).renderAsync();
  return (await cropped.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })).uri;
}
