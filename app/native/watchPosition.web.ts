import type { Position } from './watchPosition';

const TIMEOUT = 3000;

export function watchPosition(found: (position: Position) => void, failed: (isForbidden: boolean) => void) {
  const watch = navigator.geolocation.watchPosition(
    ({ coords }) => found(coords),
    ({ code, PERMISSION_DENIED }) => failed(code === PERMISSION_DENIED),
    { enableHighAccuracy: true, timeout: TIMEOUT, maximumAge: 0 },
  );
  return () => navigator.geolocation.clearWatch(watch);
}
