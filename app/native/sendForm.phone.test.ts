import { sendForm } from './sendForm';

const mockSent: string[] = [];
const mockTypes: string[] = [];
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
    get type() {
      return { '.aac': 'audio/aac', '.mp4': 'video/mp4', '.html': 'text/html' }[this.extension];
    }
    async upload(_url: string, { mimeType }: { mimeType: string }) {
      mockSent.push(this.name);
      mockTypes.push(mimeType);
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

test('sound and film are labelled, which an iPhone asks for; what a browser could run is not', async () => {
  mockTypes.length = 0;
  for (const path of ['/voice.aac', '/film.mp4', '/page.html', '/unknown'])
    await sendForm('https://storage', { fields: {}, fileField: 'file', name: '', path }).catch(() => {});
  expect(mockTypes).toEqual(['audio/aac', 'video/mp4', 'application/octet-stream', 'application/octet-stream']);
});
