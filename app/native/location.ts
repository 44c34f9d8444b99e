import gcoord from 'gcoord';
import { Platform } from 'react-native';
import { currentSettings } from './currentSettings';
import { origin } from './origin';
import { mayLocate, type Position, watchPosition } from './watchPosition';

/** A position in the map's coordinates, which Chinese map services shift against the measured ones. */
export interface Place extends Position {
  address: string;
}

/** The app's keys at the map service. */
export interface MapKeys {
  ios?: string;
  android?: string;
}

const MAP_SERVICE = currentSettings.MAP_SERVICE || `${origin}/map`;
const PATIENCE = 10_000;
/** The service refuses more decimals. */
const DECIMALS = 6;

/** In China the maps lie some hundred metres beside what phones measure. */
function onTheMap({ latitude, longitude }: Position): Position {
  const [east, north] = gcoord.transform([longitude, latitude], gcoord.WGS84, gcoord.GCJ02);
  return { latitude: north, longitude: east };
}

/** How the map service answers, also when it refuses. */
export interface MapReply {
  status: '0' | '1';
  info: string;
  infocode: string;
  /** An empty list stands for no address, as out on the sea. */
  regeocode?: { formatted_address: string | [] };
}

async function placeAt(measured: Position, { ios = '', android = '' }: MapKeys): Promise<Place | undefined> {
  const { latitude, longitude } = onTheMap(measured);
  const location = [longitude, latitude].map((degrees) => degrees.toFixed(DECIMALS)).join(',');
  const query = new URLSearchParams({ key: Platform.OS === 'ios' ? ios : android, location });
  const reply = await fetch(`${MAP_SERVICE}/v3/geocode/regeo?${query}`);
  const { status, info, infocode, regeocode } = (await reply.json()) as MapReply;
  if (status !== '1') throw new Error(`${infocode} ${info}`);
  const address = regeocode?.formatted_address;
  return typeof address === 'string' && address ? { latitude, longitude, address } : undefined;
}

const FAILED = '定位失败';

const findPlace = (keys: MapKeys, signal?: AbortSignal) =>
  new Promise<Place>((resolve, reject) => {
    const end = () => {
      clearTimeout(timer);
      stopWatching();
      signal?.removeEventListener('abort', fail);
    };
    const fail = () => {
      end();
      reject(new Error(FAILED));
    };
    const timer = setTimeout(fail, PATIENCE);
    const stopWatching = watchPosition(async (position) => {
      // If the position has no address, the next one may have one.
      const place = await placeAt(position, keys).catch((error) => console.log('[Location]', error.message));
      if (!place) return;
      end();
      resolve(place);
    }, fail);
    signal?.addEventListener('abort', fail);
  });

/**
 * Resolves with the first position that has an address. Fails with a text for the user, at the latest ten seconds after they have
 * allowed it.
 */
export async function locate(keys: MapKeys = {}, signal?: AbortSignal) {
  if (!(await mayLocate())) throw new Error('没有定位权限');
  if (signal?.aborted) throw new Error(FAILED);
  return findPlace(keys, signal);
}
