import { sendForm } from './sendForm';

const mockSent: string[] = [];
const mockDisk = new Set<string>();

jest.mock('expo-file-system', () => ({
  ...jest.requireActual('expo-file-system'),
  File: class {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('');
    }
    get name() {
      return decodeURIComponent(this.uri.split('/').pop()!);
    }
    get extension() {
      return this.name.slice(this.name.lastIndexOf('.'));
    }
    async copy(to: { uri: string }) {
      mockDisk.add(to.uri);
    }
    delete() {
      mockDisk.delete(this.uri);
    }
    async upload() {
      mockSent.push(this.name);
      throw new Error('connection lost');
    }
  },
}));

test('a name that would break the form of an iPhone is not sent along, and no copy stays', async () => {
  const form = { fields: {}, fileField: 'file', name: '' };
  for (const path of ['file:///cache/%E6%98%A5%22%E6%B8%B8%22.pdf', 'file:///cache/plain.pdf'])
    await expect(sendForm('https://storage', { ...form, path })).rejects.toThrow('connection lost');
  expect(mockSent).toEqual([ios ? expect.stringMatching(/^[^"]+\.pdf$/) : '春"游".pdf', 'plain.pdf']);
  expect(mockDisk.size).toBe(0);
});
