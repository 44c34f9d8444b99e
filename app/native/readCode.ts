import { scanFromURLAsync } from 'expo-camera';
import { File } from 'expo-file-system';
import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import jsQR from 'jsqr';
import { readPng } from './png';
import { squaresOf } from './squaresOf';

/** The picture is searched at these widths: the first finds most codes, the second small ones. */
const WIDTHS = [500, 1000];

async function decode(picture: ImageRef) {
  const file = new File((await picture.saveAsync({ format: SaveFormat.PNG })).uri);
  const { data, width, height } = readPng(await file.bytes());
  file.delete();
  return jsQR(data, width, height, { inversionAttempts: 'dontInvert' })?.data;
}

/** Searches the picture in the script, because Android phones without Google's services can't do it by themselves. */
async function search(uri: string) {
  const { width } = await ImageManipulator.manipulate(uri).renderAsync();
  const at = (within: number) =>
    ImageManipulator.manipulate(uri)
      .resize({ width: Math.min(width, within) })
      .renderAsync();
  const whole = await decode(await at(WIDTHS[0]));
  if (whole) return whole;
  const large = await at(WIDTHS[1]);
  for (const square of squaresOf(large)) {
    const code = await decode(await ImageManipulator.manipulate(large).crop(square).renderAsync());
    if (code) return code;
  }
  return undefined;
}

/** Reads the QR code in a picture. Undefined if there is none. */
export async function readCode(uri: string): Promise<string | undefined> {
  try {
    const codes = await scanFromURLAsync(uri, ['qr']);
    return codes.find(({ data }) => data)?.data;
  } catch {
    return search(uri);
  }
}
