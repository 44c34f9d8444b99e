import { scanFromURLAsync } from 'expo-camera';
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import jsQR from 'jsqr';
import { readPng } from './png';

/** The first finds most codes, and the second small ones: each takes four times as long as the one before. */
const WIDTHS = [500, 1000];

/** Android phones without Google's services read no pictures by themselves. */
async function search(uri: string) {
  const { width } = await ImageManipulator.manipulate(uri).renderAsync();
  for (const within of WIDTHS) {
    const small = await ImageManipulator.manipulate(uri)
      .resize({ width: Math.min(width, within) })
      .renderAsync();
    const file = new File((await small.saveAsync({ format: SaveFormat.PNG })).uri);
    const picture = readPng(await file.bytes());
    file.delete();
    const code = jsQR(picture.data, picture.width, picture.height);
    if (code) return code.data;
  }
  return undefined;
}

/** The text of the QR code in a picture, if there is one. */
export async function readCode(uri: string): Promise<string | undefined> {
  try {
    const [code] = await scanFromURLAsync(uri, ['qr']);
    return code?.data;
  } catch {
    return search(uri);
  }
}
