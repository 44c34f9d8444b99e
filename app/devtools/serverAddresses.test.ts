import { keyValue } from '../native/keyValue';
import { chooseAddress, readAddresses } from './serverAddresses';

const SERVERS = ['http://staging/v1/', 'http://debug/v1/'];

beforeEach(() => keyValue.clear());

test('the first opening chooses the default server; a build with another list starts afresh', async () => {
  expect(await readAddresses(SERVERS, 0)).toEqual({ baseUrls: SERVERS, chosen: SERVERS[0] });
  await chooseAddress(SERVERS[1], 'http://mine/v1/');
  expect(await readAddresses(SERVERS, 0)).toEqual({ baseUrls: [SERVERS[0], 'http://mine/v1/'], chosen: 'http://mine/v1/' });
  const renewed = [...SERVERS, 'http://release'];
  expect(await readAddresses(renewed, 0)).toEqual({ baseUrls: renewed, chosen: SERVERS[0] });
});

test('choosing the edited row again lists its address once', async () => {
  await readAddresses(SERVERS, 0);
  await chooseAddress(SERVERS[1], 'http://mine/v1/');
  await chooseAddress(SERVERS[1], 'http://mine/v1/');
  expect((await readAddresses(SERVERS, 0)).baseUrls).toEqual([SERVERS[0], 'http://mine/v1/']);
});
