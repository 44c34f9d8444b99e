import { File } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import { download } from './download';

/** Since Android 11 every app may add pictures; other phones ask their user once. */
const mayAdd = async () => (Platform.OS === 'android' && Platform.Version >= 30) || (await requestPermissionsAsync(true)).granted;

/** Fetches a picture and puts it among those of the phone. */
export async function savePicture(url: string, name: string) {
  if (!(await mayAdd())) throw new Error('Pictures may not be added');
  const copy = await download(url, name);
  try {
    await Asset.create(copy);
  } finally {
    new File(copy).delete();
  }
}
