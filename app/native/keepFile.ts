import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

/** Since Android 10 every app may add to the phone's downloads. What Android shares a file with need not keep it. */
async function addToDownloads(uri: string, name: string) {
  const mimeType = new File(uri).type || 'application/octet-stream';
  const path = decodeURIComponent(uri.replace('file://', ''));
  await BlobUtil.MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType }, 'Download', path);
}

/** Puts a file that lies in the app's own folder where its user finds it. Other phones ask where that shall be. */
export async function keepFile(uri: string, name: string) {
  const share = () => shareAsync(uri);
  await (Platform.OS === 'android' && Platform.Version >= 29 ? addToDownloads(uri, name).catch(share) : share());
}
