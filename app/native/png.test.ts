import jsQR from 'jsqr';
import { toBuffer } from 'qrcode';
import { readPng } from './png';

test.each([
  ['packed not at all', { deflateLevel: 0 }],
  ['packed with fixed codes', { deflateStrategy: 4 }],
  ['packed with codes of its own', { deflateLevel: 9, deflateStrategy: 0 }],
])('finds the code in a picture that is %s', async (_title, rendererOpts) => {
  const { data, width, height } = readPng(await toBuffer('https://example.com/加入群聊', { rendererOpts, width: 400 }));
  expect(jsQR(data, width, height)?.data).toBe('https://example.com/加入群聊');
});
