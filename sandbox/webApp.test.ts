/** @jest-environment ./sandbox/connectedEnvironment.ts */

import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import fastify from 'fastify';
import { webApp } from './webApp';

const folder = mkdtempSync(join(tmpdir(), 'build-'));
afterAll(() => rmSync(folder, { recursive: true }));

test('a script travels packed to other machines only', async () => {
  writeFileSync(join(folder, 'index.js'), 'start()');
  writeFileSync(join(folder, 'index.js.gz'), gzipSync('start()'));
  const server = fastify();
  await webApp(server, { folder });
  const encodingFor = async (remoteAddress: string) =>
    (await server.inject({ url: '/index.js', remoteAddress, headers: { 'accept-encoding': 'gzip, deflate' } })).headers['content-encoding'];
  expect([await encodingFor('192.168.0.7'), await encodingFor('127.0.0.1')]).toEqual(['gzip', undefined]);
});
