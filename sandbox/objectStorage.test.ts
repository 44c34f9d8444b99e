/** @jest-environment ./sandbox/connectedEnvironment.ts */

import { type Sandbox, startSandbox } from '.';
import { storage } from './objectStorage';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: __dirname } });
  storage(sandbox.world).files.set('film.mp4', { content: Buffer.from('0123456789'), type: 'video/mp4', isPrivate: false });
});
afterAll(() => sandbox.close());

test.each([
  ['bytes=0-1', 206, '01', 'bytes 0-1/10'],
  ['bytes=7-', 206, '789', 'bytes 7-9/10'],
  ['bytes=8-99', 206, '89', 'bytes 8-9/10'],
  ['bytes=-3', 206, '789', 'bytes 7-9/10'],
  ['bytes=10-', 416, '', 'bytes */10'],
  ['', 200, '0123456789', null],
])('of a stored file "%s" is answered with %i', async (range, status, content, sent) => {
  const reply = await fetch(`${sandbox.url}/files/film.mp4`, { headers: range ? { range } : {} });
  expect([reply.status, await reply.text(), reply.headers.get('content-range')]).toEqual([status, content, sent]);
});
