import { scanFromURLAsync } from 'expo-camera';

/** The text of the QR code in a picture, if there is one. */
export async function readCode(uri: string): Promise<string | undefined> {
  const [code] = await scanFromURLAsync(uri, ['qr']);
  return code?.data;
}
