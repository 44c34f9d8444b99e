import { Cloud } from 'leancloud-storage/core';
import type { Conversation } from '../../../../im/Conversation';
import { ConversationUtils } from '../../../../im/ConversationUtils';
import { FriendApi } from '../../../../im/FriendApi';
import { ask, awaitConnection } from '../../../../im/IMConnectionMonitor';
import type { MemberInfo } from '../../../../im/messages';
import { ChatLocalDb } from '../../../../im/store/ChatLocalDb';
import { screenInFront } from '../../../../navigation/NavigationService';
import type { RouteKey, ScreenProps } from '../../../../navigation/routeTypes';
import { SentOnce } from '../../../../services/http/SentOnce';
import { perLogin } from '../../../../services/session/login';
import { openConversation, privateChatWith } from '../../../../stores/openChat';
import { showSuccess } from '../../../../ui/loading/loading';
import type { SelectContactStore } from './SelectContactStore';

const begun = perLogin(() => new Map<string, SentOnce<MemberInfo[], Conversation, Conversation>>());

/** Creates a group. If the reply got lost, a second try with the same people gives the group that the first one has made. */
function createOnce(people: MemberInfo[]) {
  const ids = people.map(({ id }) => id);
  const key = ids.join();
  const creating =
    begun().get(key) ??
    new SentOnce({
      submit: ConversationUtils.createGroupConversation,
      list: () => ask(() => velkuIM.IMClient!.getOwnGroups()),
      isSame: ({ members }) => members.length === ids.length + 1 && ids.every((id) => members.includes(id)),
      restore: ([group]) => group,
    });
  begun().set(key, creating);
  return creating.send(people);
}

export async function createGroup(people: MemberInfo[]) {
  const group = await createOnce(people);
  // The group exists now. A failure here would make the user create it a second time.
  await ChatLocalDb.insertConversations([group]).catch(() => {});
  return group;
}

export const createChat = (people: MemberInfo[]) => (people.length === 1 ? privateChatWith(people[0]) : createGroup(people));

/**
 * Opens the chat with only the stack's first screen below it. If the user has gone elsewhere meanwhile, they find it in the list of chats.
 */
export async function openNewChat(making: Promise<Conversation>, navigation: ScreenProps['navigation']) {
  const screen = screenInFront();
  const conversation = await making;
  if (!screen.isInFront()) return screen.endAt(navigation.getState().routes[0].name as RouteKey);
  navigation.popToTop();
  openConversation(conversation);
}

/**
 * Adds people to a group. If its managers approve new members, nobody joins yet. People who were asked are no longer picked, so that a
 * second try only asks the others.
 */
export async function askManagers(group: Conversation, selection: SelectContactStore) {
  await awaitConnection();
  for (const person of selection.newPeople) {
    await Cloud.run('groupVerify', {
      userInfo: person,
      verification: `${userInfo!.name}邀请${person.name}入群`,
      groupConvId: group.id,
      toClients: group.managers,
    });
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
