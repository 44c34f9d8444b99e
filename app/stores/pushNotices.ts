import type { Conversation } from '@velku/im';
import { Cloud } from 'leancloud-storage/core';
import { when } from 'mobx';
import { DeviceEventEmitter } from 'react-native';
import { ConversationUtils } from '../im/ConversationUtils';
import { navigate } from '../navigation/NavigationService';
import type { RouteKey } from '../navigation/routeTypes';
import { Event, type Notice } from '../services/push';
import { IMStore } from './IMStore';
import { openConversation } from './openChat';

/** Who raised the notice of something that was to be remembered later. */
const LATER_REMIND = 'isLaterRemind';

let waiting = new AbortController();

/** A tapped notice can start the app: what it names opens after the login check, or after a login. */
const sessionReady = () => when(() => !IMStore.isInitializing && Boolean(velkuIM.IMClient), { signal: waiting.signal });

/** What still waits is for whoever logs out, not for the next one. */
export function dropWaitingNotices() {
  waiting.abort();
  waiting = new AbortController();
}

/** The phone can have another user by now, and a group or an organisation can have let this one go. */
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
  if (creator === LATER_REMIND) await Cloud.run('closeRemindWindow', { userId: userInfo!.userId }).catch(() => {});
  const conversation = await ConversationUtils.getConversationById(conversationId);
  // It may come by itself, over a form that this user is filling in.
  if (conversation && !(await isOwn(conversation))) return;
  await conversation?.read();
  if (screen) show(screen as RouteKey, messageId, conversation);
}

/** A notice that cannot be opened has nothing more to say. */
export function listenForNotices() {
  for (const event of Object.values(Event)) DeviceEventEmitter.addListener(event, (notice: Notice) => openNotice(notice).catch(() => {}));
}
