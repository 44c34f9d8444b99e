import { download } from '../../native/download';
import { localCopy } from './fileCopies';

jest.mock('../../native/download', () => ({ download: jest.fn() }));
const fetchFile = jest.mocked(download);

const ignore = () => {};

test('a file is fetched once, also when it is asked for again meanwhile', async () => {
  let finish = (_uri: string) => {};
  fetchFile.mockImplementationOnce((_url, _name, tell = ignore) => {
    setTimeout(() => tell(40));
    return new Promise((resolve) => (finish = resolve));
  });
  const progress = jest.fn();
  const copies = [localCopy('https://files/1', 'once.pdf', ignore), localCopy('https://files/1', 'once.pdf', progress)];
  await new Promise((resolve) => setTimeout(resolve));
  expect(progress).toHaveBeenCalledWith(40);
  finish('blob:once');
  expect(await Promise.all([...copies, localCopy('https://files/2', 'once.pdf', ignore)])).toEqual(Array(3).fill('blob:once'));
  expect(fetchFile).toHaveBeenCalledTimes(1);
});

test('after a failure the file is fetched anew', async () => {
  fetchFile.mockRejectedValueOnce(new Error('lost')).mockResolvedValueOnce('blob:whole');
  await expect(localCopy('https://files/1', 'lost.pdf', ignore)).rejects.toThrow('lost');
  expect(await localCopy('https://files/1', 'lost.pdf', ignore)).toBe('blob:whole');
});
