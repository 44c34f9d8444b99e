import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

/** Since Android 10 apps may add files to the phone's downloads without asking. The share menu may offer no app that keeps a file. */
async function addToDownloads(uri: string, name: string) {
  const mimeType = new File(uri).type || 'application/octet-stream';
  const path = decodeURIComponent(uri.replace('file://', ''));
  await BlobUtil.MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType }, 'Download', path);
}

/**
 * Saves a file from the app's own folder where the user can find it: in the downloads on newer Android phones, elsewhere where the user
 * chooses.
 */
export async function keepFile(uri: string, name: string) {
  const share = () => shareAsync(uri);
  await (Platform.OS === 'android' && Platform.Version >= 29 ? addToDownloads(uri, name).catch(share) : share());
}
