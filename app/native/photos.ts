import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';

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

/** Undefined if the user cancels. The permission for the camera must have been granted before. */
export async function takePhoto(from: 'camera' | 'gallery'): Promise<Photo | undefined> {
  const { assets } = await (from === 'camera' ? launchCameraAsync : launchImageLibraryAsync)({ mediaTypes: ['images'] });
  if (!assets) return;
  // Phones store upright pictures rotated. This turns them, so that width and height are right from here on.
  const upright = await ImageManipulator.manipulate(assets[0].uri).renderAsync();
  return upright.saveAsync({ format: SaveFormat.JPEG });
}

/** Cuts a part out of a photo and scales it to a square of `size` pixels. Returns the new picture's address. */
export async function cropPhoto({ uri }: Photo, part: Crop, size: number) {
  const cropped = await ImageManipulator.manipulate(uri).crop(part).resize({ width: size, height: size }).renderAsync();
  return (await cropped.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })).uri;
}
