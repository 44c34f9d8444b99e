import type { FastifyInstance } from 'fastify';
import type { World } from './world';

/** The live channels of the platform, over Socket.IO. */
export function channels(_server: FastifyInstance, _world: World) {}
