import { File } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import { download } from './download';

/** Since Android 11 every app may add pictures; other phones ask their user once. */
const mayAdd = async () => (Platform.OS === 'android' && Platform.Version >= 30) || (await requestPermissionsAsync(true)).granted;

/** By their first byte. */
const KINDS: Record<number, string> = { 0x89: '.png', 0xff: '.jpg', 0x47: '.gif', 0x52: '.webp' };

/** An iPhone refuses a picture that is of another kind than its name says, and stored ones have addresses that don't tell. */
function correctName(copy: File) {
  const content = copy.open();
  const kind = KINDS[content.readBytes(1)[0]];
  content.close();
  if (kind && kind !== copy.extension) copy.rename(copy.name.replace(/\.\w+$/, kind));
}

/** Fetches a picture and puts it among those of the phone. */
export async function savePicture(url: string, name: string) {
  if (!(await mayAdd())) throw new Error('Pictures may not be added');
  const copy = new File(await download(url, name));
  try {
    if (ios) correctName(copy);
    await Asset.create(copy.uri);
  } finally {
    copy.delete();
  }
}
