import type { FastifyInstance } from 'fastify';
import type { World } from './world';

/** Native update records and signed hot updates. */
export function updates(_server: FastifyInstance, _world: World) {}
