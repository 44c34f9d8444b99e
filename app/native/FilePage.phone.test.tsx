import { TextDecoder } from 'node:util';
import { render, screen } from '@testing-library/react-native';
import { FilePage } from './FilePage';
import { WebPage } from './WebPage';

const IN_UTF_8 = [0xe8, 0x80, 0x83, 0xe5, 0x8b, 0xa4];
const IN_GB_18030 = [0xbf, 0xbc, 0xc7, 0xda];

test.each([
  ['in UTF-8', 'text/plain', IN_UTF_8, '考勤'],
  ['of an older Windows program', 'text/plain', IN_GB_18030, '考勤'],
  ['whose encoding the server names', 'text/plain; charset=big5', IN_GB_18030, 'as the browser read it'],
])('a text %s can be read', async (_case, type, bytes, shown) => {
  render(
    <FilePage
      uri="https://files.example/a.txt"
      isViewer={false}
      userAgent=""
      mayLoad={() => true}
      onProgress={() => {}}
      onError={() => {}}
    />,
  );
  const { injectedJavaScript, onMessage } = screen.UNSAFE_getByType(WebPage).props;
  expect(onMessage).toBeDefined();

  const pre = { textContent: 'as the browser read it' };
  const page = { contentType: 'text/plain', querySelector: () => pre };
  const reply = new Response(new Uint8Array(bytes), { headers: { 'content-type': type } });
  const run = new Function('document', 'location', 'fetch', 'TextDecoder', injectedJavaScript);
  run(page, { href: '' }, () => Promise.resolve(reply), TextDecoder);
  await new Promise((done) => setTimeout(done, 20));
  expect(pre.textContent).toBe(shown);
});
