import { FriendRequestStatus } from '../../app/im/friendRequestStatus';
import { chats, type ChatScript } from '../school/messenger/chats';
import { userIdOf } from '../school/people';
import type { World } from '../world';
import { functions } from './functions';
import { messenger } from './messenger';
import { service } from './service';

const MINUTE = 60_000;
const PAUSE = 2 * MINUTE;

/** The ids are the same at every start, because browsers keep the chats of the last one. */
function tell(world: World, { people, name, minutesAgo, unread = 0, lines }: ChatScript, index: number) {
  const id = `chat-${index + 1}`;
  const members = people.map(userIdOf);
  const gaps = lines.map(([, , hours = 0], line) => (line ? hours * 60 * MINUTE + PAUSE : 0));
  let at = Date.now() - minutesAgo * MINUTE - gaps.reduce((sum, gap) => sum + gap, 0);
  const isGroup = Boolean(name) || members.length > 2;
  const conversation = isGroup
    ? messenger(world).group({ id, members, name, at: at - PAUSE })
    : messenger(world).chat(members[0], members[1], { id, at: at - PAUSE });
  lines.forEach(([speaker, text], line) => {
    at += gaps[line];
    const { timestamp } = messenger(world).say(conversation, userIdOf(speaker), text, { id: `${id}-${line + 1}`, timestamp: at });
    const readers = line < lines.length - unread ? members : [userIdOf(speaker)];
    for (const reader of readers) service(world).mark(conversation, reader, 'read', timestamp);
  });
}

/** Fills the messenger with the school's earlier chats. */
export function seedChats(world: World) {
  chats.forEach((chat, index) => tell(world, chat, index));
  const { friendRequests, people } = world.school;
  for (const { from, to, status } of friendRequests) {
    if (status !== FriendRequestStatus.waitting) continue;
    const fromName = people.find(({ userId }) => userId === from)!.name;
    functions.newFriendNotify({ world, userId: from, body: { fromName, toClients: [to] } });
  }
}
