import { scanFromURLAsync } from 'expo-camera';
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import jsQR from 'jsqr';
import { readPng } from './png';

/** The picture is searched at these widths. The first finds most codes; the second finds small ones but takes four times as long. */
const WIDTHS = [500, 1000];

/** Searches the picture in the script, because Android phones without Google's services can't do it by themselves. */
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

/** Reads the QR code in a picture. Undefined if there is none. */
export async function readCode(uri: string): Promise<string | undefined> {
  try {
    const [code] = await scanFromURLAsync(uri, ['qr']);
    return code?.data;
  } catch {
    return search(uri);
  }
}
