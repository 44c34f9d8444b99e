import { watchPosition } from './watchPosition';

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
