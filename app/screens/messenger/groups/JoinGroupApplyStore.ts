import { Cloud } from 'leancloud-storage/core';
import { MsgType } from '../../../im/constants';
import type { Conversation } from '../../../im/Conversation';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { isManager } from '../../../im/groupRoles';
import { ask } from '../../../im/IMConnectionMonitor';
import type { GroupVerifyFields } from '../../../im/messages';
import { meet, personOf } from '../../../im/people';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { MessageRow } from '../../../im/store/rows';
import { withoutDissolved } from '../../../im/storedConversation';
import { attempt } from '../../../ui/loading/attempt';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { announce } from './announce';
import { groupAction } from './groupAction';

export enum JoinApplyState {
  WAITING = 0,
  AGREE = 1,
}

export type JoinApply = Omit<MessageRow, keyof GroupVerifyFields> &
  GroupVerifyFields & {
    /** The group that the person wants to join. */
    conversation: Conversation;
  };

const MOST = 200;

/**
 * The stored requests, the newest first. Leaves out those that name no person, or a group that no longer exists, and those for a private chat:
 * whoever was let in could read along.
 */
async function selectRequests(conversation: Conversation) {
  const rows = await ChatLocalDb.selectMessages({ conversation, type: MsgType.GROUP_VERIFY, limit: MOST });
  const ids = [...new Set(rows.map(({ groupConvId }) => groupConvId!))];
  const found = await withoutDissolved(await ask(() => velkuIM.IMClient!.getConversations(ids)));
  const groups = new Map(found.filter(({ isGroup }) => isGroup).map((group) => [group.id, group]));
  const asked = rows.filter(({ groupConvId, userInfo }) => groups.has(groupConvId!) && userInfo?.id);
  // Whoever asks can say any name. The manager decides by the one that the platform knows.
  await Promise.all(asked.filter(({ state }) => state === JoinApplyState.WAITING).map(({ userInfo }) => meet(userInfo!)));
  const requestOf = (row: MessageRow) => ({ ...row, userInfo: personOf(row.userInfo!), conversation: groups.get(row.groupConvId!)! });
  return asked.map((row) => requestOf(row) as JoinApply).reverse();
}

export class JoinGroupApplyStore extends RecordStore<JoinApply[]> {
  constructor(private readonly conversation: Conversation) {
    super('加载中', async () => {
      await ChatLocalDb.syncMessages(conversation);
      return selectRequests(conversation);
    });
  }

  get msg() {
    return this.data;
  }

  initData = this.load;

  agree = groupAction(async ({ conversation: _, ...request }: JoinApply) => {
    const { userInfo: person, groupConvId } = request;
    const group = await ConversationUtils.getConversationById(groupConvId);
    if (!group || !isManager(group)) return this.loadQuietly();
    // Another manager may have approved the request already, or be doing so right now.
    const added = await ConversationUtils.groupJoinMembers(group, [person]);
    if (added.length) announce(group.id, `${person.name}加入了群聊`);
    this.setData(this.msg?.map((listed) => (listed.id === request.id ? { ...listed, state: JoinApplyState.AGREE } : listed)));
    await Cloud.run('updateVerifiedMsg', { oldMessage: request, toClients: group.managers });
  });

  removeJoinApply = () =>
    attempt('清空中', async () => {
      await ChatLocalDb.deleteAllMessages(this.conversation);
      await ChatLocalDb.insertConversationClearAt(this.conversation);
      this.setData([]);
    });
}
