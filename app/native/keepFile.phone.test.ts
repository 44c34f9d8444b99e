import { Platform, Share } from 'react-native';
import { keepFile } from './keepFile';

const mockKept: unknown[] = [];
const mockShared: string[] = [];
let mockIsFull = false;
let mockIsChosen = true;

jest.mock('expo-file-system', () => ({ File: class {} }));
jest.mock('expo-sharing', () => ({ shareAsync: async (uri: string) => void mockShared.push(uri) }));
jest.mock('react-native-blob-util', () => ({
  MediaCollection: {
    async copyToMediaStore({ name }: { name: string }, place: string, path: string) {
      if (mockIsFull) throw new Error('File could not be created');
      mockKept.push([name, place, path]);
    },
  },
}));

const uri = 'file:///cache/%E8%AE%A1%E5%88%92%20100%25.docx';

beforeEach(() => {
  jest.spyOn(Share, 'share').mockImplementation(async ({ url }: { url?: string }) => {
    mockShared.push(url!);
    return { action: mockIsChosen ? 'sharedAction' : 'dismissedAction' };
  });
});

test.each([
  [35, false, true],
  [35, true, false],
  [28, false, false],
])('Android of version %i, full: %j; iPhones ask where a file shall go', async (version, isFull, isKept) => {
  if (!ios) jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  mockIsFull = isFull;
  const isInDownloads = isKept && !ios;
  expect(await keepFile(uri, '计划 100%.docx')).toBe(isInDownloads || ios);
  expect(mockKept.splice(0)).toEqual(isInDownloads ? [['计划 100%.docx', 'Download', '/cache/计划 100%.docx']] : []);
  expect(mockShared.splice(0)).toEqual(isInDownloads ? [] : [uri]);
});

if (ios)
  test('a share sheet that was cancelled has saved nothing', async () => {
    mockIsChosen = false;
    expect(await keepFile(uri, '计划 100%.docx')).toBe(false);
  });
