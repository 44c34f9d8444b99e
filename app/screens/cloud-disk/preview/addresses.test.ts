import { FILE_HOST } from '../../../services/settings';
import { escapeOnce, isOfFileHost, officePage } from './addresses';

test.each([
  ['https://files/讲义 1.pdf?e=1&token=a:b=', 'https://files/%E8%AE%B2%E4%B9%89%201.pdf?e=1&token=a:b='],
  ['https://files/%E8%AE%B2%E4%B9%89.pdf', 'https://files/%E8%AE%B2%E4%B9%89.pdf'],
  ['https://files/%e8%ae%b2义.pdf', 'https://files/%e8%ae%b2%E4%B9%89.pdf'],
  ['https://files/50%.pdf', 'https://files/50%25.pdf'],
])('%s is escaped once', (address, escaped) => {
  expect(escapeOnce(address)).toBe(escaped);
});

const { origin } = new URL(FILE_HOST);

test.each([
  [`${origin}/files/a.txt`, true],
  [`${origin}.example.com/files/a.txt`, false],
  [`${origin}@example.com/`, false],
  ['about:blank', false],
  ['javascript:alert(1)', false],
  ['', false],
])('a page may go to %s: %s', (address, expected) => {
  expect(isOfFileHost(address)).toBe(expected);
});

test('the online viewer gets the whole signed address as one value', () => {
  const file = 'https://files/a.docx?e=1&token=b';
  expect(new URL(officePage(file)).searchParams.get('src')).toBe(file);
});
