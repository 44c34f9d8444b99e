import { Platform } from 'react-native';
import { savePicture } from './savePicture';

const mockFolder = new Set<string>();
let mockFirstByte = 0x89;
const mockAlbum: string[] = [];
const mockAsk = jest.fn();

jest.mock('./download', () => ({
  download: async (url: string, name: string) => {
    if (url.includes('lost')) throw new Error('connection lost');
    mockFolder.add(name);
    return name;
  },
}));
jest.mock('expo-file-system', () => ({
  File: class {
    uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
    get name() {
      return this.uri;
    }
    get extension() {
      return this.uri.slice(this.uri.lastIndexOf('.'));
    }
    open() {
      return { readBytes: () => new Uint8Array([mockFirstByte]), close() {} };
    }
    rename(name: string) {
      this.delete();
      mockFolder.add(name);
      this.uri = name;
    }
    delete() {
      mockFolder.delete(this.uri);
    }
  },
}));
jest.mock('expo-media-library', () => ({
  requestPermissionsAsync: (...asked: unknown[]) => mockAsk(...asked),
  Asset: {
    async create(uri: string) {
      if (uri.endsWith('.txt')) throw new Error('no picture');
      mockAlbum.push(uri);
    },
  },
}));

/** Every iPhone asks its user, and Android did so up to version 10. */
beforeEach(() => void (ios || jest.spyOn(Platform, 'Version', 'get').mockReturnValue(29)));

test('a picture lands among those of the phone, which is asked for no more than that', async () => {
  mockAsk.mockResolvedValue({ granted: true });
  await savePicture('https://files/1', 'vk1.png');
  expect(mockAlbum.splice(0)).toEqual(['vk1.png']);
  expect(mockFolder.size).toBe(0);
  expect(mockAsk).toHaveBeenCalledWith(true);
});

test('an iPhone gets a photo under the name of its kind', async () => {
  mockAsk.mockResolvedValue({ granted: true });
  mockFirstByte = 0xff;
  await savePicture('https://files/1', 'vk1.png');
  mockFirstByte = 0x89;
  expect(mockAlbum.splice(0)).toEqual([ios ? 'vk1.jpg' : 'vk1.png']);
  expect(mockFolder.size).toBe(0);
});

test('what was refused, lost on its way or is no picture fails, and leaves nothing behind', async () => {
  mockAsk.mockResolvedValueOnce({ granted: false }).mockResolvedValue({ granted: true });
  await expect(savePicture('https://files/1', 'vk1.png')).rejects.toThrow('not be added');
  await expect(savePicture('https://files/lost', 'vk1.png')).rejects.toThrow('connection lost');
  mockFirstByte = 0;
  await expect(savePicture('https://files/1', 'vk1.txt')).rejects.toThrow('no picture');
  expect([...mockFolder, ...mockAlbum]).toEqual([]);
});
