import type { FastifyInstance } from 'fastify';
import type { MapReply } from '../app/native/location';
import { AMapKeys } from '../app/services/settings';

/** Streets where somebody could stand, by the middle of their district. */
const streets: [latitude: number, longitude: number, street: string][] = [
  [39.92, 116.44, '北京市朝阳区朝阳北路'],
  [39.96, 116.3, '北京市海淀区中关村大街'],
  [31.19, 121.44, '上海市徐汇区漕溪北路'],
  [30.26, 120.13, '浙江省杭州市西湖区文三路'],
  [22.53, 113.93, '广东省深圳市南山区科技园南区高新南一道'],
];

const REACH = 0.5;

function addressAt(latitude: number, longitude: number): string | [] {
  const distance = ([north, east]: (typeof streets)[number]) => Math.hypot(north - latitude, east - longitude);
  const nearest = streets.toSorted((one, other) => distance(one) - distance(other))[0];
  return distance(nearest) < REACH ? `${nearest[2]}${1 + (Math.round((latitude + longitude) * 1000) % 200)}号` : [];
}

const LOCATION = /^(\d+(?:\.\d{1,6})?),(\d+(?:\.\d{1,6})?)$/;

const refusal = (infocode: string, info: string): MapReply => ({ status: '0', info, infocode });

/** Knows the address of a position, and answers as the map service does. */
export function mapService(server: FastifyInstance) {
  server.get<{ Querystring: { key?: string; location?: string } }>('/map/v3/geocode/regeo', ({ query }): MapReply => {
    if (query.key !== AMapKeys.ANDROID_KEY) return refusal('10001', 'INVALID_USER_KEY');
    const [, longitude, latitude] = LOCATION.exec(query.location ?? '') ?? [];
    if (!longitude) return refusal('20000', 'INVALID_PARAMS');
    return { status: '1', info: 'OK', infocode: '10000', regeocode: { formatted_address: addressAt(Number(latitude), Number(longitude)) } };
  });
}
