import fastify from 'fastify';
import type { AddressInfo } from 'node:net';
import { WebSocket } from 'ws';
import { messaging } from '.';
import { createWorld } from '../world';

/** The messaging service by itself, and the app's package connected to it, for tests in the connected environment. */
export async function startMessaging() {
  Object.assign(globalThis, { WebSocket });
  const world = createWorld();
  const server = fastify({ forceCloseConnections: true });
  await messaging(server, world);
  await server.listen();
  const address = `localhost:${(server.server.address() as AddressInfo).port}`;

  // The clients take their network from the globals when they are loaded.
  const { LeanCloudMessage } = require('../../app/services/settings') as typeof import('../../app/services/settings');
  Object.assign(LeanCloudMessage, { SERVER: `http://${address}/messaging`, RTM_SERVER: `ws://${address}/messaging/rtm` });
  const { initStorageClient } = require('../../app/im/sdk') as typeof import('../../app/im/sdk');
  const { VelKuIM } = require('../../app/im/VelKuIM') as typeof import('../../app/im/VelKuIM');
  const { default: monitor } = require('../../app/im/IMConnectionMonitor') as typeof import('../../app/im/IMConnectionMonitor');
  initStorageClient();
  globalThis.velkuIM = new VelKuIM(LeanCloudMessage.APP_ID, LeanCloudMessage.APP_KEY);
  velkuIM.init();

  return {
    world,
    async signIn(userId: string) {
      await velkuIM.createClient(userId);
      monitor.addListenerIMCstatus();
      return velkuIM.IMClient!;
    },
    async close() {
      await velkuIM.IMClient?.close();
      await server.close();
    },
  };
}
