import type { FastifyInstance } from 'fastify';
import { type WebSocket, WebSocketServer } from 'ws';
import { LeanCloudMessage } from '../../app/services/settings';
import type { World } from '../world';
import { commands } from './commands';
import { conversations } from './conversations';
import { links, type Session } from './links';
import { type Command, decode, encode, ServiceError, serviceErrors } from './protocol';
import { service } from './service';

const PATH = '/messaging/rtm';
const SUBPROTOCOL = 'lc.protobuf2.3';
/** The longest command, in bytes. */
const LONGEST = 5 * 1024;
const FRAME_TOO_LONG = 4109;
const TOKEN_SECONDS = 2 * 24 * 60 * 60;

/** Answers the commands that come over one link, in their order. */
function serve(world: World, link: WebSocket) {
  const sessions = new Map<string, Session>();
  const reply = (command: Command, i?: number) => link.send(encode({ ...command, i }));

  function open({ appId, peerId, i, sessionMessage }: Command) {
    const { st, lastUnreadNotifTime, lastPatchTime } = sessionMessage;
    if (appId !== LeanCloudMessage.APP_ID) throw serviceErrors.appNotAvailable();
    conversations(world).removeSilent();
    const userId = st ? links(world).ownerOf(st) : peerId;
    if (!userId || userId !== peerId) throw serviceErrors.sessionTokenExpired();
    if (links(world).isCut(userId)) return link.terminate();

    const known = sessions.get(userId);
    if (known) close(known);
    const session = links(world).open(userId, link);
    sessions.set(userId, session);
    const serverTs = conversations(world).now();
    const token = { st: links(world).giveToken(userId), stTtl: TOKEN_SECONDS };
    reply({ cmd: 'session', op: 'opened', peerId: userId, serverTs, sessionMessage: token }, i);

    const convs = service(world).unreadFor(userId, lastUnreadNotifTime);
    links(world).send(session, { cmd: 'unread', unreadMessage: { convs, notifTime: serverTs } });
    const patches = service(world).patchesFor(userId, lastPatchTime ?? serverTs);
    if (patches.length) links(world).send(session, { cmd: 'patch', op: 'modify', patchMessage: { patches, lastPatchTime: serverTs } });
  }

  function close(session: Session) {
    links(world).close(session);
    sessions.delete(session.userId);
  }

  function answer(command: Command) {
    const { cmd, op, peerId, i } = command;
    if (cmd === 'echo') return reply({ cmd }, i);
    const kind = [cmd, op].filter(Boolean).join(' ');
    const session = peerId ? sessions.get(peerId) : [...sessions.values()][0];
    const userId = peerId ?? session?.userId;
    if (userId && !links(world).hears(userId, kind)) return;
    if (kind === 'session open') return open(command);
    if (!session) throw serviceErrors.sessionRequired();
    if (kind === 'session close') {
      close(session);
      return reply({ cmd, op: 'closed', peerId: session.userId, sessionMessage: {} }, i);
    }
    if (kind === 'session refresh') {
      const token = { st: links(world).giveToken(session.userId), stTtl: TOKEN_SECONDS };
      return reply({ cmd, op: 'refreshed', sessionMessage: token }, i);
    }
    if (kind === 'session query') {
      const { sessionPeerIds } = command.sessionMessage;
      const onlineSessionPeerIds = sessionPeerIds.filter((userId: string) => links(world).sessionsOf(userId).size);
      return reply({ cmd, op: 'query_result', sessionMessage: { onlineSessionPeerIds } }, i);
    }
    const result = commands[kind]({ world, command, session });
    if (result) reply(result, i);
  }

  link.binaryType = 'arraybuffer';
  link.on('message', (data: ArrayBuffer) => {
    const command = decode(data);
    if (links(world).isSilent(link, command.peerId)) return;
    if (data.byteLength > LONGEST) return link.close(FRAME_TOO_LONG, 'FRAME_TOO_LONG');
    try {
      answer(command);
    } catch (error) {
      const known = error instanceof ServiceError;
      if (!known) console.error(error);
      const errorMessage = known ? { code: error.code, reason: error.reason } : { code: 4200, reason: 'INTERNAL_ERROR' };
      if (command.i) reply({ cmd: 'error', errorMessage }, command.i);
    }
  });
  link.on('close', () => [...sessions.values()].forEach(close));
  link.on('error', () => link.terminate());
}

const ROUTE_SECONDS = 60 * 60;

/** The realtime side of the messaging service. Phones first ask where its links go. */
export function realtimeSocket(server: FastifyInstance, world: World) {
  server.get<{ Querystring: { appId?: string } }>('/messaging/v1/route', ({ query, protocol, host }, reply) => {
    if (query.appId !== LeanCloudMessage.APP_ID) return reply.code(400).send({ code: 4100, error: 'APP_NOT_AVAILABLE' });
    const address = `${protocol.replace('http', 'ws')}://${host}${PATH}`;
    return { server: address, secondary: address, ttl: ROUTE_SECONDS };
  });

  const sockets = new WebSocketServer({ noServer: true, handleProtocols: (offered) => offered.has(SUBPROTOCOL) && SUBPROTOCOL });
  server.server.on('upgrade', (request, socket, head) => {
    if (request.url !== PATH) return;
    sockets.handleUpgrade(request, socket, head, (link) => serve(world, link));
  });
  server.addHook('preClose', () => sockets.clients.forEach((link) => link.terminate()));
}
