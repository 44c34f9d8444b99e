import { mayLocate, watchPosition } from './watchPosition';

const mockGps = { found: (_: object) => {}, failed: () => {}, stop: jest.fn() };
const mockNetworks = { found: (_: object) => {}, failed: () => {} };

jest.mock('@react-native-community/geolocation', () => ({
  __esModule: true,
  default: {
    setRNConfiguration: () => {},
    watchPosition: (found: () => void, failed: () => void) => void Object.assign(mockGps, { found, failed }),
    getCurrentPosition: (found: () => void, failed: () => void) => void Object.assign(mockNetworks, { found, failed }),
    clearWatch: () => mockGps.stop(),
  },
}));

const mockIphone = { found: (_: object) => {} };
const mockPermission: object = { granted: true };

jest.mock('expo-location', () => ({
  Accuracy: {},
  requestForegroundPermissionsAsync: async () => mockPermission,
  watchPositionAsync: async (_: object, found: () => void) => Object.assign(mockIphone, { found }),
}));

(android ? test : test.skip)('an Android phone is found by satellites or by the networks around, and lost only without both', () => {
  const [found, failed] = [jest.fn(), jest.fn()];
  const stop = watchPosition(found, failed);
  mockGps.failed();
  mockGps.failed();
  expect(failed).not.toHaveBeenCalled();
  mockNetworks.found({ coords: { latitude: 39.9, longitude: 116.4 } });
  expect(found).toHaveBeenCalledWith({ latitude: 39.9, longitude: 116.4 });
  mockNetworks.failed();
  expect(failed).toHaveBeenCalledTimes(1);
  stop();
  expect(mockGps.stop).toHaveBeenCalled();
});

(ios ? test : test.skip)('an iPhone is not where it was found some time ago', () => {
  const found = jest.fn();
  watchPosition(found, () => {});
  for (const [age, latitude] of [
    [3_600_000, 31.2],
    [1000, 39.9],
  ])
    mockIphone.found({ coords: { latitude, longitude: 116.4 }, timestamp: Date.now() - age });
  expect(found.mock.calls).toEqual([[{ latitude: 39.9, longitude: 116.4 }]]);
});

test('a phone must be allowed to say where exactly it is', async () => {
  const allow = (accuracy: string) => Object.assign(mockPermission, ios ? { ios: { accuracy } } : { android: { accuracy } });
  allow(ios ? 'full' : 'fine');
  expect(await mayLocate()).toBe(true);
  allow(ios ? 'reduced' : 'coarse');
  await expect(mayLocate()).rejects.toThrow('精确位置');
});
