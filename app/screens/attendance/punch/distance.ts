import type { AttendancePlace } from '../records';

const EQUATOR = 6378137;
const FLATTENING = 0.0033528131778969143;

const getRad = (degrees: number) => (degrees * Math.PI) / 180;
const squareOfSine = (angle: number) => Math.sin(angle) ** 2;

/** Metres on the ellipsoid. */
function getEllipsoidDistance(lon1: number, lat1: number, lon2: number, lat2: number) {
  const sf = squareOfSine(getRad((lat1 + lat2) / 2));
  const sg = squareOfSine(getRad((lat1 - lat2) / 2));
  const sl = squareOfSine(getRad((lon1 - lon2) / 2));
  const s = sg * (1 - sl) + (1 - sf) * sl;
  const c = (1 - sg) * (1 - sl) + sf * sl;
  const w = Math.atan(Math.sqrt(s / c));
  if (!w) return 0;
  const r = Math.sqrt(s * c) / w;
  const [h1, h2] = [(3 * r - 1) / (2 * c), (3 * r + 1) / (2 * s)];
  return 2 * w * EQUATOR * (1 + FLATTENING * (h1 * sf * (1 - sg) - h2 * (1 - sf) * sg));
}

/** Whether somebody stands within reach of one of the places. */
const checkPosition = (places: AttendancePlace[], { locationLong, locationLat }: { locationLong: number; locationLat: number }) =>
  places.some(
    ({ longitude, latitude, effectiveRange }) =>
      !effectiveRange || getEllipsoidDistance(longitude, latitude, locationLong, locationLat) < effectiveRange,
  );

export const distance = { getRad, getEllipsoidDistance, checkPosition };
