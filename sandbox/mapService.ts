import type { FastifyInstance } from 'fastify';
import type { Place } from '../app/native/location';

/** Streets where somebody could stand, by the middle of their district. */
const streets: [latitude: number, longitude: number, street: string][] = [
  [39.92, 116.44, '北京市朝阳区朝阳北路'],
  [39.96, 116.3, '北京市海淀区中关村大街'],
  [31.19, 121.44, '上海市徐汇区漕溪北路'],
  [30.26, 120.13, '浙江省杭州市西湖区文三路'],
  [22.53, 113.93, '广东省深圳市南山区科技园南区高新南一道'],
];

const REACH = 0.5;

function addressAt({ latitude, longitude }: Omit<Place, 'address'>) {
  const distance = ([north, east]: (typeof streets)[number]) => Math.hypot(north - latitude, east - longitude);
  const nearest = streets.toSorted((one, other) => distance(one) - distance(other))[0];
  return distance(nearest) < REACH ? `${nearest[2]}${1 + (Math.round((latitude + longitude) * 1000) % 200)}号` : '';
}

/** Knows the address of a position, as the map services do. Out on the sea there is none. */
export function mapService(server: FastifyInstance) {
  server.get<{ Querystring: Record<'latitude' | 'longitude', string> }>('/map/address', ({ query }): Place => {
    const position = { latitude: Number(query.latitude), longitude: Number(query.longitude) };
    return { ...position, address: addressAt(position) };
  });
}
