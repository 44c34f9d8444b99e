import type { FastifyInstance } from 'fastify';
import type { World } from './world';

/** Stores uploaded files and hands them out. */
export function objectStorage(_server: FastifyInstance, _world: World) {}
