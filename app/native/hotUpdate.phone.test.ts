import { hotUpdate } from './hotUpdate';
import { SyncStatus } from './hotUpdateClient';

const mockServer = { isAvailable: false, isRollBackToEmbedded: false, manifest: undefined };
const mockFetch = jest.fn(async () => mockServer);

jest.mock('expo-updates', () => ({
  isEnabled: true,
  setUpdateRequestHeadersOverride: () => {},
  checkForUpdateAsync: async () => mockServer,
  fetchUpdateAsync: () => mockFetch(),
  reloadAsync: async () => {},
}));

test('an update that was withdrawn leaves the phone as a new one comes to it: with the next restart', async () => {
  const states: SyncStatus[] = [];
  const sync = () => hotUpdate.sync('KEY', (state) => void states.push(state));
  await sync();
  expect(states.pop()).toBe(SyncStatus.UP_TO_DATE);
  mockServer.isRollBackToEmbedded = true;
  await sync();
  expect(mockFetch).toHaveBeenCalledTimes(1);
  expect(states.pop()).toBe(SyncStatus.UPDATE_INSTALLED);
});
