import type { AddressInfo } from 'node:net';
import fastify, { type FastifyInstance } from 'fastify';
import { agreements } from './agreements';
import { platformApi } from './api';
import { rewriteBase } from './bases';
import { channels } from './channels';
import { errorReports } from './errorReports';
import { mapService } from './mapService';
import { messaging } from './messaging';
import { objectStorage } from './objectStorage';
import { officeViewer } from './officeViewer';
import { selfEntryPage } from './selfEntry';
import { testPage } from './testPage';
import { updates } from './updates';
import { webApp, type WebAppSource } from './webApp';
import { webLoginPage } from './webLogin';
import { createWorld, type World } from './world';

const services: ((server: FastifyInstance, world: World) => unknown)[] = [
  platformApi,
  agreements,
  messaging,
  objectStorage,
  officeViewer,
  channels,
  errorReports,
  mapService,
  updates,
  selfEntryPage,
  testPage,
  webLoginPage,
];

/** Everything that the app talks to, on one address. */
export async function startSandbox({ port = 0, app }: { port?: number; app: WebAppSource }) {
  const world = createWorld();
  const server = fastify({
    rewriteUrl: rewriteBase,
    forceCloseConnections: true,
    bodyLimit: 200 * 1024 * 1024,
  });
  for (const attach of services) await attach(server, world);
  await webApp(server, app);
  await server.listen({ port, host: '0.0.0.0' });
  const { port: bound } = server.server.address() as AddressInfo;
  return { url: `http://localhost:${bound}`, world, close: () => server.close() };
}

export type Sandbox = Awaited<ReturnType<typeof startSandbox>>;
