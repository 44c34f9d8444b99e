import { randomUUID } from 'node:crypto';
import type { GroupNoticeRecord } from '../../../app/screens/messenger/GroupNoticeApi';
import { conversations } from '../../messaging/conversations';
import { helps } from '../../messaging/groupRights';
import { perWorld, type World } from '../../world';
import { type Call, type Endpoints, pageOf, Refused } from '../endpoint';

interface Notice extends GroupNoticeRecord {
  conversationId: string;
}

/** The notices of all groups, the last changed first. */
export const notices = perWorld(() => ({ entries: [] as Notice[] }));

function groupOf({ world, user }: Call, conversationId: string) {
  const group = conversations(world).find(conversationId);
  if (!group?.members.has(user.userId)) throw new Refused('您不在该群聊中');
  return group;
}

function managedGroup(call: Call, conversationId: string) {
  const group = groupOf(call, conversationId);
  if (!helps(group, call.user.userId)) throw new Refused('没有权限');
  return group;
}

function find(world: World, id: string) {
  const notice = notices(world).entries.find((entry) => entry.id === id);
  if (!notice) throw new Refused('该公告不存在');
  return notice;
}

function change(call: Call, id: string, fields: Partial<Notice>) {
  const notice = find(call.world, id);
  managedGroup(call, notice.conversationId);
  if (notice.isDelete) throw new Refused('该公告已被删除');
  put(call, Object.assign(notice, fields));
}

function put({ world, user }: Call, notice: Omit<Notice, 'updatedBy' | 'updatedAt'>) {
  const { entries } = notices(world);
  const changed = Object.assign(notice, { updatedBy: user.userId, updatedAt: new Date().toISOString() });
  notices(world).entries = [changed, ...entries.filter((entry) => entry !== changed)];
  return changed;
}

export const groups: Endpoints = {
  'GET api/message/group/notice/list'(call: Call<unknown, { conversationId: string; page?: string; size?: string }>) {
    const { id } = groupOf(call, call.query.conversationId);
    const live = notices(call.world).entries.filter(({ conversationId, isDelete }) => conversationId === id && !isDelete);
    return pageOf(live, call.query);
  },

  'GET api/message/group/notice'(call: Call<unknown, { id: string }>): GroupNoticeRecord {
    const notice = find(call.world, call.query.id);
    groupOf(call, notice.conversationId);
    return notice;
  },

  'POST api/message/group/notice'(call: Call<{ conversationId: string; content: string }>): GroupNoticeRecord {
    const { id } = managedGroup(call, call.body.conversationId);
    return put(call, { id: randomUUID(), conversationId: id, content: call.body.content });
  },

  'PUT api/message/group/notice': (call: Call<{ id: string; content: string }>) =>
    change(call, call.body.id, { content: call.body.content }),

  'DELETE api/message/group/notice': (call: Call<unknown, { id: string }>) => change(call, call.query.id, { isDelete: true }),

  /** The group itself may be gone already. */
  'DELETE api/message/group/notice/delete'({ world, user, query }: Call<unknown, { conversationId: string }>) {
    const group = conversations(world).find(query.conversationId);
    if (group && group.creator !== user.userId) throw new Refused('没有权限');
    notices(world).entries = notices(world).entries.filter(({ conversationId }) => conversationId !== query.conversationId);
  },
};
