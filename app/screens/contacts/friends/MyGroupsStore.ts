import IMConnectionMonitor, { linkSettled } from '../../../im/IMConnectionMonitor';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { ConversationRow } from '../../../im/store/rows';
import { ToldAlready } from '../../../services/http/refusal';
import { notice } from '../../../services/notices/notice';
import { openStored } from '../../../stores/openChat';
import { LazyRequest } from '../../../ui/loading/attempt';
import { RecordStore } from '../../../ui/loading/RecordStore';

async function findGroups(keyword = '') {
  await linkSettled();
  if (IMConnectionMonitor.checkConnection()) {
    notice.fail('连接中断');
    throw new ToldAlready();
  }
  await ChatLocalDb.fetchList();
  return ChatLocalDb.selectGroups(keyword);
}

export class MyGroupsStore extends RecordStore<ConversationRow[], [keyword?: string]> {
  constructor() {
    super(null, findGroups);
  }

  get groupList() {
    return this.data;
  }

  /** Shows the groups that the phone knows, and then what has changed. */
  getGroupList = async (keyword = '') => {
    const isNewest = this.begin();
    const stored = await ChatLocalDb.selectGroups(keyword);
    if (!isNewest()) return;
    if (!stored.length) return void (await LazyRequest(() => this.loadQuietly(keyword), '加载中'));
    this.setData(stored);
    await this.loadQuietly(keyword);
  };

  onPressConversation = (group: ConversationRow) => openStored(group, this.getGroupList);
}
