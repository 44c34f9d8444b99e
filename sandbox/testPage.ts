import type { FastifyInstance } from 'fastify';
import { control, type Failure } from './control';
import { smsCodes } from './smsCodes';
import type { World } from './world';

/** For whoever develops or tests: what the sandbox has seen, and what it shall do next. */
export function testPage(server: FastifyInstance, world: World) {
  server.get('/sandbox/sms-codes', () => smsCodes(world).sent);
  server.post('/sandbox/failures', ({ body }) => void control(world).failures.push(body as Failure));
}
