import type { FastifyInstance } from 'fastify';
import type { World } from '../world';

/** The hosted messaging service. */
export function messaging(_server: FastifyInstance, _world: World) {}
