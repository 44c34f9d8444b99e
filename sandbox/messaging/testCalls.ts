import type { FastifyInstance } from 'fastify';
import { workNotices } from '../workNotices';
import { tellAgain } from '../workNotices/seed';
import type { World } from '../world';
import { messenger } from './messenger';

/** Lets a tester write in the name of other people and drop links. People and groups are given by their names. */
export function messagingTestCalls(server: FastifyInstance, world: World) {
  const { chat, say, cut, fallSilent, conversationsOf } = messenger(world);

  const idOf = (name: string) => {
    const person = world.school.people.find((entry) => entry.name === name);
    if (!person) throw new Error(`Nobody is called ${name}`);
    return person.userId;
  };

  server.post<{ Body: { from: string; to: string; text: string } }>('/sandbox/say', ({ body }, reply) => {
    const from = idOf(body.from);
    const group = conversationsOf(from).find(({ attributes }) => attributes.isGroup && attributes.name === body.to);
    say(group ?? chat(from, idOf(body.to)), from, body.text);
    return reply.code(204).send();
  });

  server.post<{ Body: { to: string; org: string; functionId: string } }>('/sandbox/work-notice', ({ body }, reply) => {
    const org = world.school.organisations.find(({ name }) => name === body.org);
    if (body.org && !org) throw new Error(`No organisation is called ${body.org}`);
    tellAgain(world, { to: idOf(body.to), functionId: body.functionId, orgId: org?.id });
    return reply.code(204).send();
  });

  server.post('/sandbox/reminders', (_request, reply) => {
    workNotices(world).remindNow();
    return reply.code(204).send();
  });

  server.post<{ Body: { person: string; seconds: number } }>('/sandbox/cut-link', ({ body }, reply) => {
    cut(idOf(body.person), Number(body.seconds) * 1000);
    return reply.code(204).send();
  });

  server.post<{ Body: { person: string; seconds: number } }>('/sandbox/silence-link', ({ body }, reply) => {
    fallSilent(idOf(body.person), Number(body.seconds) * 1000);
    return reply.code(204).send();
  });
}
