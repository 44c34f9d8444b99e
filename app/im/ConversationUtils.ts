import { notice } from '../services/notices/notice';
import { oneAtATime } from '../services/utils/oneAtATime';
import { attempt } from '../ui/loading/attempt';
import { showSuccess } from '../ui/loading/loading';
import { formatChatDate, formatChatListDate } from './chatDates';
import type { Conversation } from './Conversation';
import { getConversationName, getConversationSummary, getConvUri, getFriendName } from './conversationLooks';
import { FriendApi } from './FriendApi';
import { ask, awaitConnection } from './IMConnectionMonitor';
import { mendOwnEntries, nameMembers } from './members';
import type { MemberInfo } from './messages';
import { presentMembers } from './people';
import { isSilent } from './silence';

const DEFAULT_NAME_MEMBERS = 3;
/** With how many people a group is founded: the service takes no more names and pictures at once. */
const FOUNDERS = 15;

const entryOf = ({ id, name, avatar }: MemberInfo): MemberInfo => ({ id, name, avatar });

const ownEntry = () => entryOf({ ...userInfo!, id: userInfo!.userId });

const namesOf = (people: MemberInfo[]) =>
  people
    .slice(0, DEFAULT_NAME_MEMBERS)
    .map(({ name }) => name)
    .join(',');

/** Ignores a failed save: the caller fetches the conversation again afterwards and shows what is stored. */
const ignoreFailure = (save: Promise<unknown>) => save.then(() => {}).catch(() => {});

const setConversationName = (conversation: Conversation, name: string) =>
  ignoreFailure(conversation.set('isNamed', true).then(() => conversation.set('name', name)));

function setConversationDefaultName(conversation: Conversation) {
  return ignoreFailure(conversation.set('name', namesOf(presentMembers(conversation).filter(({ name }) => name))));
}

/** Returns the entries of the people whom this call has added, without those whom somebody else added at the same moment. */
async function groupJoinMembers(conversation: Conversation, people: MemberInfo[] | MemberInfo) {
  const memberInfo = Array.isArray(people) ? people.map(entryOf) : [people];
  if (!memberInfo.length) return [];
  const added = await conversation.add({ clientIds: memberInfo.map(({ id }) => id), memberInfo, invitor: userInfo! });
  if (!conversation.isNamed) await setConversationDefaultName(conversation);
  return added;
}

const completeOwnEntries = (conversations: Conversation[]) => mendOwnEntries(conversations, ownEntry());

/** Updates the user's own entry among the members of all their conversations. */
async function changeMemberInfo(fields: Partial<Omit<MemberInfo, 'id'>>) {
  await awaitConnection();
  await mendOwnEntries(await velkuIM.IMClient!.getConversationList(), { ...ownEntry(), ...fields });
}

/** Opens the chat with one person. The service returns the existing one if there is any. */
const createConversation = (person: MemberInfo) =>
  ask(() => velkuIM.IMClient!.createConversation({ members: [person.id], memberInfo: [ownEntry(), entryOf(person)] }));

async function createGroupConversation(people: MemberInfo[]) {
  await awaitConnection();
  const entries = people.map(entryOf);
  const [first, rest] = [entries.slice(0, FOUNDERS), entries.slice(FOUNDERS)];
  const memberInfo = [ownEntry(), ...first];
  const members = first.map(({ id }) => id);
  const name = namesOf(memberInfo);
  const group = await velkuIM.IMClient!.createConversation({ members, memberInfo, name, unique: false, isGroup: true });
  try {
    if (rest.length) await group.add({ clientIds: rest.map(({ id }) => id), memberInfo: rest, invitor: userInfo! });
  } catch {
    notice.fail('部分成员没有加入群聊，请重新添加');
  }
  return group;
}

async function getRemarksList(isQuiet?: boolean) {
  globalThis.remarksList = await FriendApi.getRemarks(isQuiet);
}

/** Fetches a conversation from the service, past the client's cache. Undefined if it does not exist, and was not deleted for its silence. */
const getConversationById = (id: string) =>
  ask(async () => {
    const found = await velkuIM.IMClient?.getConversation(id, true);
    if (found) {
      nameMembers(found).catch(() => {});
      return found;
    }
    const stored = await velkuIM.IMClient?.getConversation(id);
    return stored && isSilent(stored) ? stored : undefined;
  });

/** Like `getConversationById`, but undefined too if the user is no member any more. System conversations don't list their members. */
async function getOwnConversation(id: string) {
  const conversation = await getConversationById(id);
  return conversation?.system || conversation?.members.includes(userInfo!.userId) ? conversation : undefined;
}

/** Like `getConversationById`, for a group whose code was scanned. If it was dissolved, the user is told. */
async function getScannedGroup(id: string) {
  const group = await getConversationById(id);
  if (!group) notice.fail('该群聊已解散');
  return group;
}

/** The conversation in which a user gets friend requests. */
const getFriendApplySysConByUserId = (userId: string) => ask(async () => velkuIM.IMClient?.getNewFriendConversationById(userId));

/** Asks somebody to become a friend. Gives true once they have the request; a second tap meanwhile gives nothing. The user is told of a failure. */
const createFriendRequest = oneAtATime(async (verification: string, userId: string) => {
  const requests = await getFriendApplySysConByUserId(userId);
  if (requests?.requestUserList?.includes(userInfo!.userId)) {
    notice.text('已发送，等待好友验证', 2);
    return true;
  }
  const isSent = await attempt('发送中', async () => {
    await FriendApi.createFriendRequest(userId, verification);
    // The request is in the receiver's list now, even if the notification below fails.
    await FriendApi.sendNewFriendNotify(userInfo!.name, [userId]).catch((error) => console.log('createFriendRequest', error));
  });
  if (isSent) void showSuccess('发送成功');
  return isSent;
});

export const ConversationUtils = {
  getConversationName,
  setConversationName,
  setConversationDefaultName,
  groupJoinMembers,
  getConversationSummary,
  getFriendName,
  changeMemberInfo,
  completeOwnEntries,
  getConvUri,
  createConversation,
  createGroupConversation,
  getRemarksList,
  createFriendRequest,
  getConversationById,
  getOwnConversation,
  getScannedGroup,
  getFriendApplySysConByUserId,
  formatChatDate,
  formatChatListDate,
};
