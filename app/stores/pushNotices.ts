import { Cloud } from 'leancloud-storage/core';
import { when } from 'mobx';
import { DeviceEventEmitter } from 'react-native';
import type { Conversation } from '../im/Conversation';
import { ConversationUtils } from '../im/ConversationUtils';
import { navigate } from '../navigation/NavigationService';
import { isAppScreen } from '../navigation/routeTable';
import type { RouteKey } from '../navigation/routeTypes';
import { Event, type Notice } from '../services/notices/push';
import { IMStore } from './IMStore';
import { openConversation } from './openChat';
import { LATER_REMIND, reminders } from './reminders';

let waiting = new AbortController();

/** A tapped notice can start the app. It waits here until the user's session is ready. */
const sessionReady = () => when(() => !IMStore.isInitializing && Boolean(velkuIM.IMClient), { signal: waiting.signal });

/** Drops the notices that still wait for a session. Called at logout, so that the next user doesn't see them. */
export function dropWaitingNotices() {
  waiting.abort();
  waiting = new AbortController();
}

/**
 * Whether the conversation is the current user's. The notice may have been meant for an earlier user of this phone, or the user may have
 * left the group or organisation.
 */
async function isOwn({ id, system, creator, members }: Conversation) {
  if (!system) return members.includes(userInfo!.userId);
  return creator !== 'org' || (await velkuIM.IMClient!.getJoined([id])).has(id);
}

function show(screen: RouteKey, messageId: string, conversation?: Conversation) {
  if (screen !== 'ChatScreen') navigate(screen, { conversation, messageId });
  else if (conversation) openConversation(conversation);
  else navigate('ChatHomeScreen');
}

export async function openNotice({ screen, params }: Pick<Notice, 'screen' | 'params'>) {
  if (typeof params !== 'string') return;
  const { conversationId, messageId, creator } = JSON.parse(params);
  await sessionReady();
  if (creator === LATER_REMIND) reminders.drop(messageId);
  if (creator === LATER_REMIND) await Cloud.run('closeRemindWindow', { userId: userInfo!.userId }).catch(() => {});
  const conversation = await ConversationUtils.getConversationById(conversationId);
  if (conversation && !(await isOwn(conversation))) return;
  await conversation?.read();
  if (screen && isAppScreen(screen)) show(screen as RouteKey, messageId, conversation);
}

/**
 * Opens the notices that the user taps. Others open nothing: they would take a half-written text away. Failures are ignored: the user has
 * been told already.
 */
export const listenForNotices = () =>
  DeviceEventEmitter.addListener(Event.InActiveNotification, (notice: Notice) => openNotice(notice).catch(() => {}));
