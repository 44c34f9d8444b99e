import { createHash } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { LeanCloudMessage } from '../../app/services/settings';
import { storage as files } from '../objectStorage';
import { perWorld, type World } from '../world';
import { conversations, newId } from './conversations';
import { functions } from './functions';
import { mayEnd, mayWrite } from './groupRights';
import { links } from './links';
import { ServiceError, serviceErrors } from './protocol';
import { describe, findConversations } from './query';
import { service } from './service';

interface Installation {
  objectId: string;
  deviceToken?: string;
  deviceType?: string;
  [field: string]: unknown;
}

/** How many requests are served at a time. Each keeps the service busy for some milliseconds, although it is answered sooner here. */
const WORKERS = 60;
const WORK_TIME = 20;

/** Phones that take push notices. */
export const installations = perWorld(() => [] as Installation[]);

const unauthorized = () => new ServiceError(401, 'Unauthorized.');

function checkApp({ headers }: FastifyRequest) {
  const { APP_ID, APP_KEY } = LeanCloudMessage;
  const [signature, time] = String(headers['x-lc-sign'] ?? '').split(',');
  const signed = signature === createHash('md5').update(`${time}${APP_KEY}`).digest('hex');
  if (headers['x-lc-id'] !== APP_ID || (headers['x-lc-key'] !== APP_KEY && !signed)) throw unauthorized();
}

function callerOf(world: World, { headers }: FastifyRequest) {
  const userId = links(world).ownerOf(String(headers['x-lc-im-session-token']));
  if (!userId) throw unauthorized();
  return userId;
}

/** Changes to a list that requests can name instead of sending the whole list. */
const listChanges: Record<string, (list: unknown[], objects: unknown[]) => unknown[]> = {
  Add: (list, objects) => [...list, ...objects],
  Remove: (list, objects) => list.filter((item) => !objects.includes(item)),
};

const carriedOut = (changes: Record<string, any>, attributes: Record<string, any>) =>
  Object.fromEntries(
    Object.entries(changes).map(([key, value]) => [
      key,
      value?.__op ? listChanges[value.__op](attributes[key] ?? [], value.objects) : value,
    ]),
  );

type Params = { Params: { id: string } };

/** The storage side of the messaging service: files, stored conversations, functions, phones. */
export function storageApi(server: FastifyInstance, world: World) {
  const store = conversations(world);

  let busy = 0;
  server.addHook('onRequest', async (request) => {
    checkApp(request);
    if (busy >= WORKERS) throw serviceErrors.tooManyRequests();
    busy += 1;
    setTimeout(() => (busy -= 1), WORK_TIME);
  });
  server.setErrorHandler((error, _request, reply) => {
    if (!(error instanceof ServiceError)) throw error;
    return reply.code([401, 429].includes(error.code) ? error.code : 400).send({ code: error.code, error: error.reason });
  });

  server.post<{ Body: { name: string } }>('/fileTokens', ({ body, protocol, host }) => {
    const objectId = newId();
    const key = `messages/${objectId}/${body.name}`;
    const origin = `${protocol}://${host}`;
    return {
      objectId,
      key,
      bucket: 'messages',
      provider: 'qiniu',
      token: files(world).issueToken(),
      upload_url: `${origin}/storage/huabei`,
      url: `${origin}/messaging/files/${objectId}/${encodeURIComponent(body.name)}`,
    };
  });
  server.post('/fileCallback', () => ({}));

  server.get('/classes/_ConversationMemberInfo', () => ({ results: [] }));

  server.get<Params>('/classes/_Conversation/:id', (request) => {
    const userId = callerOf(world, request);
    const conversation = store.find(request.params.id);
    return conversation ? describe(conversation, userId, false) : {};
  });

  server.put<Params & { Body: Record<string, unknown>; Querystring: { where?: string } }>('/classes/_Conversation/:id', (request) => {
    const userId = callerOf(world, request);
    const conversation = store.get(request.params.id);
    if (!mayWrite(conversation, userId, Object.keys(request.body))) throw serviceErrors.updateRejected();
    const { where } = request.query;
    if (where && !findConversations([conversation], userId, { where: { data: where } }).length) throw serviceErrors.conditionFailed();
    const { creator, updatedAt, attributes } = conversation;
    conversation.cached ??= { creator, updatedAt, attributes: JSON.parse(JSON.stringify(attributes)) };
    service(world).write(conversation, carriedOut(request.body, attributes));
    return { objectId: conversation.id, updatedAt: new Date(conversation.updatedAt).toISOString() };
  });

  server.delete<Params>('/classes/_Conversation/:id', (request) => {
    const conversation = store.get(request.params.id);
    if (!mayEnd(conversation, callerOf(world, request))) throw serviceErrors.updateRejected();
    store.dissolve(conversation);
    return {};
  });

  server.post<{ Params: { name: string }; Body: object }>('/functions/:name', async (request) => {
    const run = functions[request.params.name];
    if (!run) throw new ServiceError(1, `No such cloud function: ${request.params.name}`);
    return { result: (await run({ world, userId: callerOf(world, request), body: request.body })) ?? null };
  });

  const install = ({ body }: { body: unknown }) => {
    const fields = body as Partial<Installation>;
    const isSame = (key: string) => (known: Installation) => known[key] && known[key] === fields[key];
    const known = installations(world).find(isSame('deviceToken')) ?? installations(world).find(isSame('installationId'));
    const installation = Object.assign(known ?? { objectId: newId() }, fields);
    if (!known) installations(world).push(installation);
    return { objectId: installation.objectId };
  };
  server.post('/installations', install);

  server.get<{ Querystring: { start_ts: string } }>('/rtm/notifications', (request) => {
    const missed = links(world).notificationsOf(callerOf(world, request), Number(request.query.start_ts));
    return { hasMore: false, notifications: missed.map(({ convMessage, ...notification }) => ({ ...notification, ...convMessage })) };
  });
}
