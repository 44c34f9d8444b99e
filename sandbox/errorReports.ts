import type { FastifyInstance } from 'fastify';
import type { World } from './world';

/** Receives the app's error reports. */
export function errorReports(_server: FastifyInstance, _world: World) {}
