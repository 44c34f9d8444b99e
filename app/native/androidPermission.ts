import { type Permission, PermissionsAndroid, Platform, type Rationale } from 'react-native';

/** Asks for one of Android's run-time permissions. iPhones ask by themselves on first use. */
export async function askPermission(permission: Permission, rationale?: Rationale) {
  if (Platform.OS !== 'android' || (await PermissionsAndroid.check(permission))) return true;
  return (await PermissionsAndroid.request(permission, rationale)) === PermissionsAndroid.RESULTS.GRANTED;
}
