import type { FastifyInstance } from 'fastify';
import { seedWorkNotices } from '../workNotices/seed';
import type { World } from '../world';
import { fileDownloads } from './fileDownloads';
import { seedChats } from './seed';
import { realtimeSocket } from './socket';
import { storageApi } from './storage';
import { messagingTestCalls } from './testCalls';

/** The hosted messaging service that the installed messaging clients speak to. */
export async function messaging(server: FastifyInstance, world: World) {
  seedChats(world);
  seedWorkNotices(world);
  realtimeSocket(server, world);
  fileDownloads(server, world);
  messagingTestCalls(server, world);
  await server.register(async (scope) => storageApi(scope, world), { prefix: '/messaging/1.1' });
}
