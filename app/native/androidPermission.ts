import { PermissionsAndroid, Platform, type Permission } from 'react-native';

/** Asks for one of Android's run-time permissions; elsewhere the use itself asks. */
export async function askPermission(permission: Permission) {
  if (Platform.OS !== 'android' || (await PermissionsAndroid.check(permission))) return true;
  return (await PermissionsAndroid.request(permission)) === PermissionsAndroid.RESULTS.GRANTED;
}
