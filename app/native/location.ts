import { Platform } from 'react-native';
import { origin } from './origin';
import { watchPosition, type Position } from './watchPosition';

/** A position in the map's coordinates, which Chinese map services shift against the measured ones. */
export interface Place extends Position {
  address: string;
}

/** The app's keys at the map service. */
export interface MapKeys {
  ios?: string;
  android?: string;
}

const MAP_SERVICE = process.env.EXPO_PUBLIC_MAP_SERVICE || `${origin}/map`;
const PATIENCE = 10_000;

async function placeAt({ latitude, longitude }: Position, { ios = '', android = '' }: MapKeys): Promise<Place> {
  const query = new URLSearchParams({ key: Platform.OS === 'ios' ? ios : android, latitude: `${latitude}`, longitude: `${longitude}` });
  const reply = await fetch(`${MAP_SERVICE}/address?${query}`);
  return reply.json();
}

/** Resolves with the first position that has an address. Fails with a text for the user, at the latest after ten seconds. */
export const locate = (keys: MapKeys = {}, signal?: AbortSignal) =>
  new Promise<Place>((resolve, reject) => {
    const end = () => {
      clearTimeout(timer);
      stopWatching();
      signal?.removeEventListener('abort', fail);
    };
    const fail = (message: unknown) => {
      end();
      reject(new Error(typeof message === 'string' ? message : '定位失败'));
    };
    const timer = setTimeout(fail, PATIENCE);
    const stopWatching = watchPosition(
      async (position) => {
        // If the position has no address, the next one may have one.
        const place = await placeAt(position, keys).catch(() => undefined);
        if (!place?.address) return;
        end();
        resolve(place);
      },
      (isForbidden) => fail(isForbidden && '没有定位权限'),
    );
    signal?.addEventListener('abort', fail);
  });
