import Geolocation from '@react-native-community/geolocation';
import { Accuracy, type LocationObject, requestForegroundPermissionsAsync, watchPositionAsync } from 'expo-location';
import { Platform } from 'react-native';

export interface Position {
  latitude: number;
  longitude: number;
}

type Found = (position: Position) => void;

/** In milliseconds: the user may no longer be where the phone was found earlier. */
const LONGEST_AGE = 30_000;
const PATIENCE = 10_000;

/** Asks the user for the permission if necessary. A phone that may only tell roughly where it is is off by kilometres. */
export async function mayLocate() {
  const { granted, ios, android } = await requestForegroundPermissionsAsync();
  if (granted && (ios?.accuracy === 'reduced' || android?.accuracy === 'coarse')) throw new Error('请在系统设置中允许使用精确位置');
  return granted;
}

/**
 * Asks Android's own location service, because most phones in China lack Google's. Indoors the satellites take long or don't answer, so
 * it also asks for a position from the networks around.
 */
function watchAndroid(found: Found, failed: () => void) {
  Geolocation.setRNConfiguration({ skipPermissionRequests: true, locationProvider: 'android' });
  const silent = new Set<string>();
  const failureOf = (source: string) => () => {
    silent.add(source);
    if (silent.size === 2) failed();
  };
  const take = ({ coords }: { coords: Position }) => found(coords);
  const watch = Geolocation.watchPosition(take, failureOf('satellites'), { enableHighAccuracy: true, distanceFilter: 0 });
  const options = { enableHighAccuracy: false, timeout: PATIENCE, maximumAge: LONGEST_AGE };
  Geolocation.getCurrentPosition(take, failureOf('networks'), options);
  return () => Geolocation.clearWatch(watch);
}

/** An iPhone first reports where it was last found, which can be hours ago. */
function watchIphone(found: Found, failed: () => void) {
  const options = { accuracy: Accuracy.High, timeInterval: 1000, distanceInterval: 0 };
  const take = ({ coords, timestamp }: LocationObject) => Date.now() - timestamp < LONGEST_AGE && found(coords);
  const watch = watchPositionAsync(options, take, failed);
  watch.catch(failed);
  return () => void watch.then((started) => started.remove()).catch(() => {});
}

/** Reports the phone's position until the returned function is called. */
export const watchPosition = Platform.OS === 'android' ? watchAndroid : watchIphone;
