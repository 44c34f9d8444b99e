import { File } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import { download } from './download';

/** Since Android 11 apps may add pictures without asking. Other phones ask the user once. */
const mayAdd = async () => (Platform.OS === 'android' && Platform.Version >= 30) || (await requestPermissionsAsync(true)).granted;

/** The file extensions of pictures by their first byte. */
const KINDS: Record<number, string> = { 0x89: '.png', 0xff: '.jpg', 0x47: '.gif', 0x52: '.webp' };

/** iPhones refuse a picture whose extension is wrong, and the addresses of stored pictures don't tell their type. */
function correctName(copy: File) {
  const content = copy.open();
  const kind = KINDS[content.readBytes(1)[0]];
  content.close();
  if (kind && kind !== copy.extension) copy.rename(copy.name.replace(/\.\w+$/, kind));
}

/** Downloads a picture and adds it to the phone's album. */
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
