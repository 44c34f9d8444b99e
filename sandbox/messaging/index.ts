import type { FastifyInstance } from 'fastify';
import type { World } from '../world';
import { realtimeSocket } from './socket';

/** The hosted messaging service that the installed messaging clients speak to. */
export function messaging(server: FastifyInstance, world: World) {
  realtimeSocket(server, world);
}
