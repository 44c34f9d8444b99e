import type { Conversation } from '../../../../im/Conversation';
import { ConversationUtils } from '../../../../im/ConversationUtils';
import { FriendApi } from '../../../../im/FriendApi';
import { awaitConnection } from '../../../../im/IMConnectionMonitor';
import type { MemberInfo } from '../../../../im/messages';
import { ChatLocalDb } from '../../../../im/store/ChatLocalDb';
import { openAbove, screenInFront } from '../../../../navigation/NavigationService';
import { popOwnStack } from '../../../../navigation/popOwnStack';
import type { RouteKey, ScreenProps } from '../../../../navigation/routeTypes';
import { ReplyLost } from '../../../../services/http/refusal';
import { notice } from '../../../../services/notices/notice';
import { openConversation, privateChatWith } from '../../../../stores/openChat';
import { attempt } from '../../../../ui/loading/attempt';
import { showSuccess } from '../../../../ui/loading/loading';
import type { SelectContactStore } from './SelectContactStore';

/** The service's own refusals have a code. */
function tellLoss(error: unknown): never {
  if (Object(error).code) throw error;
  notice.text('网络开小差了，请稍后再试');
  throw new ReplyLost();
}

export async function createGroup(people: MemberInfo[]) {
  await awaitConnection();
  const group = await ConversationUtils.createGroupConversation(people).catch(tellLoss);
  // The group exists now. A failure here would make the user create it a second time.
  await ChatLocalDb.insertConversations([group]).catch(() => {});
  return group;
}

export const createChat = (people: MemberInfo[]) => (people.length === 1 ? privateChatWith(people[0]) : createGroup(people));

/**
 * Makes a chat and opens it with only the stack's first screen below it. If the user has gone elsewhere meanwhile, they find it in the list of
 * chats.
 */
export async function openNewChat(people: MemberInfo[], navigation: ScreenProps['navigation'], make = createChat) {
  const screen = screenInFront();
  let conversation!: Conversation;
  const once = { subject: `group ${people.map(({ id }) => id).sort()}`, look: () => openAbove('MyGroupsScreen') };
  if (!(await attempt('正在创建聊天', async () => (conversation = await make(people)), once))) return;
  if (!screen.isInFront()) return screen.endAt(navigation.getState().routes[0].name as RouteKey);
  popOwnStack(navigation);
  openConversation(conversation);
}

/**
 * Adds people to a group. If its managers approve new members, nobody joins yet. People who were asked are no longer picked, so that a
 * second try only asks the others.
 */
export async function askManagers(group: Conversation, selection: SelectContactStore) {
  await awaitConnection();
  for (const person of selection.newPeople) {
    await FriendApi.askToJoin(group, person, `${userInfo!.name}邀请${person.name}入群`);
    selection.removeMultiPerson([person.id]);
  }
  await showSuccess('发送成功,等待管理员确认', 3);
}

export async function addMembers(group: Conversation, people: MemberInfo[]) {
  await awaitConnection();
  const added = await ConversationUtils.groupJoinMembers(group, people);
  if (!added.length) return;
  const names = added.map(({ name }) => name).join(',');
  // The people have joined, even if the message about it cannot be sent.
  await FriendApi.sendGroupNotice(group.id, `${userInfo!.name} 邀请 ${names} 加入了群聊`).catch(() => {});
}
