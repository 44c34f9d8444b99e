import { Cloud } from 'leancloud-storage/core';
import { action, observable } from 'mobx';
import { MsgType } from '../../../im/constants';
import type { Conversation } from '../../../im/Conversation';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { isManager } from '../../../im/groupRoles';
import { ask } from '../../../im/IMConnectionMonitor';
import type { GroupVerifyFields } from '../../../im/messages';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { MessageRow } from '../../../im/store/rows';
import { attempt, LazyRequest } from '../../../ui/attempt';
import { announce } from './announce';
import { groupAction } from './groupAction';
import { presentMembers } from './members';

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

export class JoinGroupApplyStore {
  /** Newest first. Missing until they are loaded. */
  @observable.ref accessor msg: JoinApply[] | undefined;

  constructor(private readonly conversation: Conversation) {}

  initData = () =>
    LazyRequest(async () => {
      await ChatLocalDb.syncMessages(this.conversation);
      await this.loadMessages();
    }, '加载中');

  /** Leaves out requests for groups that no longer exist. */
  private async loadMessages() {
    const rows = await ChatLocalDb.selectMessages({ conversation: this.conversation, type: MsgType.GROUP_VERIFY, limit: MOST });
    const ids = [...new Set(rows.map(({ groupConvId }) => groupConvId!))];
    const groups = new Map((await ask(() => velkuIM.IMClient!.getConversations(ids))).map((group) => [group.id, group]));
    const asked = rows.filter(({ groupConvId }) => groups.has(groupConvId!));
    this.show(asked.map((row) => ({ ...row, conversation: groups.get(row.groupConvId!)! }) as JoinApply).reverse());
  }

  agree = groupAction(async ({ conversation: _, ...request }: JoinApply) => {
    const { userInfo: person, groupConvId } = request;
    const group = await ConversationUtils.getConversationById(groupConvId);
    if (!group || !isManager(group)) return this.loadMessages();
    // Another manager may have approved the request already, or be doing so right now.
    if (!presentMembers(group).some(({ id }) => id === person.id)) {
      const added = await ConversationUtils.groupJoinMembers(group, [person]);
      if (added.length) announce(group.id, `${person.name}加入了群聊`);
    }
    this.setAgreed(request.id);
    await Cloud.run('updateVerifiedMsg', { oldMessage: request, toClients: group.managers });
  });

  removeJoinApply = () =>
    attempt('清空中', async () => {
      await ChatLocalDb.deleteAllMessages(this.conversation);
      await ChatLocalDb.insertConversationClearAt(this.conversation);
      this.show([]);
    });

  @action private setAgreed(id: string) {
    this.msg = this.msg?.map((request) => (request.id === id ? { ...request, state: JoinApplyState.AGREE } : request));
  }

  @action private show(requests: JoinApply[]) {
    this.msg = requests;
  }
}
