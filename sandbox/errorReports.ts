import type { FastifyInstance } from 'fastify';
import { perWorld, type World } from './world';

/** The parts of a report that the test page shows. The rest describes the phone. */
export interface ErrorRecord {
  crashAt: string;
  screenName: string;
  type?: string;
  fatalLevel: number;
  error: unknown;
  [detail: string]: unknown;
}

/** Newest first. */
export const receivedReports = perWorld(() => [] as ErrorRecord[]);

/** Receives the app's error reports. */
export function errorReports(server: FastifyInstance, world: World) {
  server.post<{ Body: ErrorRecord }>('/error-reports/api/crash', ({ body }, reply) => {
    receivedReports(world).unshift(body);
    return reply.code(204).send();
  });
}
