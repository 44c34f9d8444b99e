import { Accuracy, requestForegroundPermissionsAsync, watchPositionAsync, type LocationSubscription } from 'expo-location';

export interface Position {
  latitude: number;
  longitude: number;
}

/** Reports the phone's position until the returned function is called. `failed` is told whether the user refused the permission. */
export function watchPosition(found: (position: Position) => void, failed: (isForbidden: boolean) => void) {
  let isOver = false;
  let watch: LocationSubscription | undefined;
  const start = async () => {
    if (!(await requestForegroundPermissionsAsync()).granted) return failed(true);
    watch = await watchPositionAsync(
      { accuracy: Accuracy.High, timeInterval: 1000, distanceInterval: 0 },
      ({ coords }) => found(coords),
      () => failed(false),
    );
    if (isOver) watch.remove();
  };
  start().catch(() => failed(false));
  return () => {
    isOver = true;
    watch?.remove();
  };
}
