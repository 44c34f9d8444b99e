import { findCopy, makeCopy } from './fileCopy';

/** The phone's temporary folder, and what a download brings into it. */
const mockDisk = new Map<string, string>();
let mockContent: string[] = [];

jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('');
    }
    get exists() {
      return mockDisk.has(this.uri);
    }
    delete() {
      mockDisk.delete(this.uri);
    }
    rename(name: string) {
      const next = `file:///cache/${name}`;
      mockDisk.set(next, mockDisk.get(this.uri)!);
      mockDisk.delete(this.uri);
      this.uri = next;
    }
    static async downloadFileAsync(_url: string, to: File) {
      const [part, lost] = mockContent;
      mockDisk.set(to.uri, part);
      if (lost) throw new Error(lost);
    }
  }
  return { File, Paths: { cache: 'file:///cache/' } };
});

test('only a complete download becomes a copy; a failed one leaves nothing', async () => {
  mockContent = ['%PDF-', 'connection lost'];
  await expect(makeCopy('https://files/1', '1.pdf', () => {})).rejects.toThrow('connection lost');
  expect(findCopy('1.pdf')).toBeUndefined();
  expect(mockDisk.size).toBe(0);

  mockContent = ['%PDF-1.5 %%EOF'];
  const copy = await makeCopy('https://files/1', '1.pdf', () => {});
  expect(findCopy('1.pdf')).toBe(copy);
  expect([...mockDisk]).toEqual([[copy, '%PDF-1.5 %%EOF']]);
});
