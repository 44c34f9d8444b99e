import type { Position } from './watchPosition';

const TIMEOUT = 3000;

/** Browsers ask for the permission when the position is needed. This question for an old position is over as soon as the user answers. */
export const mayLocate = () =>
  new Promise<boolean>((resolve) => {
    navigator.geolocation.getCurrentPosition(
      () => resolve(true),
      ({ code, PERMISSION_DENIED }) => resolve(code !== PERMISSION_DENIED),
      { timeout: 0, maximumAge: Infinity },
    );
  });

export function watchPosition(found: (position: Position) => void, failed: () => void) {
  const options = { enableHighAccuracy: true, timeout: TIMEOUT, maximumAge: 0 };
  const watch = navigator.geolocation.watchPosition(({ coords }) => found(coords), failed, options);
  return () => navigator.geolocation.clearWatch(watch);
}
