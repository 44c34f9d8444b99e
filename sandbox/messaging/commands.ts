import type { World } from '../world';
import { type Conversation, conversations } from './conversations';
import { mayAdd, mayRemove, maySpeak, mayWrite } from './groupRights';
import { findMessage, readHistory } from './history';
import { links, type Session } from './links';
import { type Command, serviceErrors } from './protocol';
import { findConversations } from './query';
import { service } from './service';

interface Request {
  world: World;
  command: Command;
  session: Session;
}

/** Gives a conversation to its members only. */
function membersOnly({ world, session }: Request, id: string, error = serviceErrors.membershipRequired) {
  const conversation = conversations(world).get(id);
  if (!conversation.members.has(session.userId)) throw error();
  return conversation;
}

const others = (conversation: Conversation, userId: string) => [...conversation.members].filter((member) => member !== userId);

function tellSender(request: Request, conversation: Conversation, read: boolean, upTo: number) {
  const { world, session } = request;
  if (conversation.members.size !== 2) return;
  const id = conversation.messages.findLast(({ timestamp, from }) => timestamp <= upTo && from !== session.userId)?.id;
  const rcpMessage = { cid: conversation.id, id, t: upTo, read, from: session.userId };
  links(world).tell(others(conversation, session.userId), { cmd: 'rcp', rcpMessage });
}

/** Mutes or bars people. The answer names those for whom it failed, with the reason. */
function setPeople(request: Request, list: 'silenced' | 'blocked', ids: string[], on: boolean, [toThem, toOthers]: [string, string]) {
  const { world, session, command } = request;
  const conversation = membersOnly(request, command.convMessage?.cid ?? command.blacklistMessage.srcCid);
  const strangers = list === 'silenced' ? ids.filter((id) => !conversation.members.has(id)) : [];
  const changed = ids.filter((id) => !strangers.includes(id));
  for (const id of changed) conversation[list][on ? 'add' : 'delete'](id);
  const convMessage = { cid: conversation.id, initBy: session.userId };
  links(world).notify(changed, { cmd: 'conv', op: toThem, convMessage });
  const rest = others(conversation, session.userId).filter((id) => !changed.includes(id));
  links(world).notify(rest, { cmd: 'conv', op: toOthers, convMessage: { ...convMessage, m: changed } });
  return {
    allowedPids: changed,
    failedPids: strangers.length ? [{ ...serviceErrors.invalidTarget(), pids: strangers }] : [],
  };
}

const inConversation = (convMessage: object = {}) => ({ cmd: 'conv', op: 'result', convMessage });

/** The answers to the phones' commands, by command and operation. */
export const commands: Record<string, (request: Request) => Command | void> = {
  'conv start'({ world, session, command }) {
    const { m = [], unique, attr } = command.convMessage;
    const { id, createdAt } = service(world).create(
      { creator: session.userId, members: [...new Set([session.userId, ...m])], unique, attributes: JSON.parse(attr?.data || '{}') },
      session,
    );
    return { cmd: 'conv', op: 'started', convMessage: { cid: id, cdate: new Date(createdAt).toISOString() } };
  },

  'conv query'({ world, session, command }) {
    const found = findConversations(conversations(world).cached(), session.userId, command.convMessage);
    return { cmd: 'conv', op: 'results', convMessage: { results: { data: JSON.stringify(found) } } };
  },

  'conv update'(request) {
    const { world, session, command } = request;
    const conversation = membersOnly(request, command.convMessage.cid, serviceErrors.updateRejected);
    const changes = JSON.parse(command.convMessage.attr.data);
    if (!mayWrite(conversation, session.userId, Object.keys(changes))) throw serviceErrors.updateRejected();
    service(world).update(conversation, changes, session.userId, session);
    return { cmd: 'conv', op: 'updated', convMessage: { udate: new Date(conversation.updatedAt).toISOString() } };
  },

  'conv add'(request) {
    const { world, session, command } = request;
    const { cid, m } = command.convMessage;
    const joinsAlone = m.length === 1 && m[0] === session.userId;
    const conversation = joinsAlone ? conversations(world).get(cid) : membersOnly(request, cid);
    if (!mayAdd(conversation, session.userId, m)) throw serviceErrors.rejectedByApp();
    return { cmd: 'conv', op: 'added', convMessage: service(world).addMembers(conversation, m, session.userId, session) };
  },

  'conv remove'(request) {
    const { world, session, command } = request;
    const { cid, m } = command.convMessage;
    const conversation = membersOnly(request, cid);
    if (!mayRemove(conversation, session.userId, m)) throw serviceErrors.rejectedByApp();
    return { cmd: 'conv', op: 'removed', convMessage: service(world).removeMembers(conversation, m, session.userId, session) };
  },

  'conv mute'(request) {
    membersOnly(request, request.command.convMessage.cid).mutedBy.add(request.session.userId);
    return inConversation();
  },

  'conv unmute'(request) {
    membersOnly(request, request.command.convMessage.cid).mutedBy.delete(request.session.userId);
    return inConversation();
  },

  'conv count'({ world, command }) {
    return inConversation({ count: conversations(world).get(command.convMessage.cid).members.size });
  },

  'conv add_shutup': (request) =>
    inConversation(setPeople(request, 'silenced', request.command.convMessage.m, true, ['shutuped', 'members_shutuped'])),

  'conv remove_shutup': (request) =>
    inConversation(setPeople(request, 'silenced', request.command.convMessage.m, false, ['unshutuped', 'members_unshutuped'])),

  'conv query_shutup'(request) {
    const { cid, limit = 50, next } = request.command.convMessage;
    const start = Number(next || 0);
    const all = [...membersOnly(request, cid).silenced];
    return inConversation({ m: all.slice(start, start + limit), next: start + limit < all.length ? String(start + limit) : undefined });
  },

  'blacklist block': (request) => ({
    cmd: 'blacklist',
    op: 'blocked',
    blacklistMessage: setPeople(request, 'blocked', request.command.blacklistMessage.toPids, true, ['blocked', 'members_blocked']),
  }),

  'blacklist unblock': (request) => ({
    cmd: 'blacklist',
    op: 'unblocked',
    blacklistMessage: setPeople(request, 'blocked', request.command.blacklistMessage.toPids, false, ['unblocked', 'members_unblocked']),
  }),

  'conv max_read'(request) {
    const { cid, queryAllMembers } = request.command.convMessage;
    const conversation = membersOnly(request, cid);
    const maxReadTuples = others(conversation, request.session.userId).flatMap((pid) => {
      const marks = conversation.marks.get(pid);
      return marks ? [{ pid, maxReadTimestamp: marks.read, maxAckTimestamp: marks.delivered }] : [];
    });
    const { maxReadTimestamp, maxAckTimestamp } = maxReadTuples.at(0) ?? {};
    return inConversation(queryAllMembers ? { maxReadTuples } : { maxReadTimestamp, maxAckTimestamp });
  },

  direct(request) {
    const { world, session, command } = request;
    const { cid, msg, r = false, transient, mentionPids, mentionAll = false } = command.directMessage;
    const conversation = membersOnly(request, cid, serviceErrors.invalidTarget);
    if (!maySpeak(conversation, session.userId)) throw serviceErrors.messageRejected();
    const message = { from: session.userId, data: msg, receipt: r, transient, mentionList: mentionPids, mentionAll };
    const { id, timestamp } = service(world).post(conversation, message, session);
    return { cmd: 'ack', ackMessage: { uid: id, t: timestamp, cid } };
  },

  ack(request) {
    const { cid, tots } = request.command.ackMessage;
    const conversation = conversations(request.world).find(cid);
    if (conversation && service(request.world).mark(conversation, request.session.userId, 'delivered', tots))
      tellSender(request, conversation, false, tots);
  },

  read(request) {
    const { world, session, command } = request;
    for (const { cid, timestamp } of command.readMessage.convs) {
      const conversation = conversations(world).find(cid);
      if (!conversation || !service(world).mark(conversation, session.userId, 'read', timestamp)) continue;
      tellSender(request, conversation, true, timestamp);
      const unreadMessage = { convs: [service(world).countsOf(conversation, session.userId)], notifTime: conversations(world).now() };
      links(world).tell([session.userId], { cmd: 'unread', unreadMessage }, session);
    }
  },

  'patch modify'(request) {
    const { world, session, command } = request;
    for (const { cid, mid, timestamp, recall, data } of command.patchMessage.patches) {
      const conversation = membersOnly(request, cid);
      const message = findMessage(conversation, mid, timestamp);
      if (!message) throw serviceErrors.messageNotFound();
      if (message.from !== session.userId) throw serviceErrors.ownershipRequired();
      if (recall) service(world).recall(conversation, message, session);
      else service(world).rewrite(conversation, message, data, session);
    }
    return { cmd: 'patch', op: 'modified' };
  },

  logs(request) {
    const { world, session, command } = request;
    const conversation = conversations(world).get(command.logsMessage.cid);
    if (!conversation.system && !conversation.members.has(session.userId)) throw serviceErrors.logRejected();
    const peer = conversation.members.size === 2 ? conversation.marks.get(others(conversation, session.userId)[0]) : undefined;
    const logs = readHistory(conversation, session.userId, command.logsMessage).map((message) => ({
      msgId: message.id,
      from: message.from,
      data: message.data,
      timestamp: message.timestamp,
      patchTimestamp: message.patchedAt,
      mentionAll: message.mentionAll,
      mentionPids: message.mentionList,
      ...(message.from === session.userId && {
        ackAt: peer && peer.delivered >= message.timestamp ? peer.delivered : undefined,
        readAt: peer && peer.read >= message.timestamp ? peer.read : undefined,
      }),
    }));
    return { cmd: 'logs', logsMessage: { cid: conversation.id, logs } };
  },
};
