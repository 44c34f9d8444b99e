import type { AddressInfo } from 'node:net';
import fastify from 'fastify';
import { WebSocket } from 'ws';
import type { IMClientWrapper } from '../../app/im/IMClientWrapper';
import { createWorld, type World } from '../world';
import { messaging } from '.';
import { links } from './links';
import { messenger } from './messenger';

let started: World | undefined;
let ahead = 0;

/** Each test stands for a minute of its own, for the phone too: the service answers only so many commands in each. */
beforeEach(() => {
  if (started) links(started).passMinute();
  ahead += 60_000;
});

/**
 * The messaging service by itself, with the app's package connected to it over a real network. A test file that uses it
 * runs in the connected environment, and has one phone.
 */
export async function startMessaging() {
  Object.assign(globalThis, { WebSocket });
  const world = createWorld();
  started = world;
  const { now } = performance;
  performance.now = () => now.call(performance) + ahead;
  const server = fastify({ forceCloseConnections: true });
  await messaging(server, world);
  await server.listen();
  const address = `localhost:${(server.server.address() as AddressInfo).port}`;

  // The clients take their network from the globals when they are loaded.
  const { LeanCloudMessage } = require('../../app/services/settings') as typeof import('../../app/services/settings');
  LeanCloudMessage.SERVER = `http://${address}/messaging`;
  const { adapters } = require('../../app/im/adapters') as typeof import('../../app/im/adapters');
  const { VelKuIM } = require('../../app/im/VelKuIM') as typeof import('../../app/im/VelKuIM');
  const { default: monitor } = require('../../app/im/IMConnectionMonitor') as typeof import('../../app/im/IMConnectionMonitor');
  // The storage side has its address from before, if the test file loads it.
  (require('leancloud-storage/core') as typeof import('leancloud-storage/core')).setServerURL(LeanCloudMessage.SERVER);
  globalThis.velkuIM = new VelKuIM(LeanCloudMessage.APP_ID, LeanCloudMessage.APP_KEY);
  velkuIM.init();

  return {
    world,
    people: messenger(world),
    async signIn(userId: string) {
      const { name, phone, status } = world.school.people.find((person) => person.userId === userId)!;
      globalThis.userInfo = { userId, name, phone, status };
      await velkuIM.createClient(userId);
      monitor.addListenerIMCstatus();
      return velkuIM.IMClient!;
    },
    /** Opens a conversation as the app does. */
    open: async ({ id }: { id: string }) => (await velkuIM.IMClient!.getConversation(id, true))!,
    /** The payload of the next event that passes. */
    next: (event: Parameters<IMClientWrapper['on']>[0], passes: (...payload: any[]) => boolean = () => true) =>
      new Promise<any[]>((resolve) => {
        const client = velkuIM.IMClient!;
        const handler = (...payload: any[]) => {
          if (!passes(...payload)) return;
          client.off(event, handler);
          resolve(payload);
        };
        client.on(event, handler);
      }),
    /** Connects another phone of somebody. It has only the service's client, not the app. */
    otherPhone(userId: string) {
      const { APP_ID: appId, APP_KEY: appKey, SERVER: server } = LeanCloudMessage;
      let sdk!: typeof import('leancloud-realtime/im');
      jest.isolateModules(() => (sdk = require('leancloud-realtime/im')));
      sdk.setAdapters({ WebSocket: WebSocket as any, request: adapters.request });
      return new sdk.Realtime({ appId, appKey, server }).createIMClient(userId);
    },
    async close() {
      await velkuIM.IMClient?.close();
      await server.close();
    },
  };
}
