import { action } from 'mobx';
import { GroupNoticeApi, type GroupNoticeRecord } from '../../services/GroupNoticeApi';
import { ChatSessionStore } from '../../stores/ChatSessionStore';
import { LazyRequest } from '../../ui/loading';
import { createAsyncIterator, PagedListStore } from '../../ui/paging';
import { askToDelete } from './deleteNotice';

export class GroupNoticeListStore extends PagedListStore<GroupNoticeRecord> {
  createIterator() {
    this.$iterator = createAsyncIterator(GroupNoticeApi.getNoticeList, { conversationId: ChatSessionStore.conversation!.id });
  }

  getNotification = () => void LazyRequest(() => this.onRefresh(), '加载中');

  deleteNotification = (id: string) => askToDelete(id, () => this.drop(id));

  @action private drop(id: string) {
    this.total -= 1;
    this.setPageData(this.pageData.filter((notice) => notice.id !== id));
  }
}
