import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform, Share } from 'react-native';
import BlobUtil from 'react-native-blob-util';

/** Since Android 10 apps may add files to the phone's downloads without asking. The share menu may offer no app that keeps a file. */
async function addToDownloads(uri: string, name: string) {
  const mimeType = new File(uri).type || 'application/octet-stream';
  const path = decodeURIComponent(uri.replace('file://', ''));
  await BlobUtil.MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType }, 'Download', path);
}

async function share(uri: string) {
  if (Platform.OS === 'ios') return (await Share.share({ url: uri })).action === Share.sharedAction;
  await shareAsync(uri);
  // Android doesn't tell whether the user has chosen an app.
  return false;
}

/**
 * Saves a file from the app's own folder where the user can find it: in the downloads on newer Android phones, elsewhere where the
 * user chooses. Returns whether it was certainly saved.
 */
export async function keepFile(uri: string, name: string) {
  if (Platform.OS !== 'android' || Platform.Version < 29) return share(uri);
  return addToDownloads(uri, name).then(
    () => true,
    () => share(uri),
  );
}
