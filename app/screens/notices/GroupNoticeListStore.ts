import { action } from 'mobx';
import { GroupNoticeApi, type GroupNoticeRecord } from '../../services/GroupNoticeApi';
import { LazyRequest } from '../../ui/loading';
import { createAsyncIterator, PagedListStore } from '../../ui/paging';
import { askToDelete } from './deleteNotice';

export class GroupNoticeListStore extends PagedListStore<GroupNoticeRecord> {
  constructor(private readonly conversationId: string) {
    super();
  }

  createIterator() {
    this.$iterator = createAsyncIterator(GroupNoticeApi.getNoticeList, { conversationId: this.conversationId });
  }

  getNotification = () => void LazyRequest(() => this.onRefresh(), '加载中');

  deleteNotification = (id: string) => askToDelete(id, () => this.drop(id));

  @action private drop(id: string) {
    this.total -= 1;
    this.setPageData(this.pageData.filter((notice) => notice.id !== id));
  }
}
