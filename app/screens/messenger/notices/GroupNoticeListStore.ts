import { ListStore, type RequestOf, skipRows } from '../../../ui/paging';
import { GroupNoticeApi, type GroupNoticeRecord } from '../GroupNoticeApi';
import { askToDelete } from './deleteNotice';

export class GroupNoticeListStore extends ListStore<GroupNoticeRecord> {
  byOffset = true;
  fetch = skipRows(GroupNoticeApi.getNoticeList);
  protected readonly toast = '加载中';

  constructor(private readonly conversationId: string) {
    super();
  }

  request(): RequestOf<typeof GroupNoticeApi.getNoticeList> {
    return { conversationId: this.conversationId };
  }

  deleteNotification = (id: string) => askToDelete(id, () => this.removeRows((notice) => notice.id === id), this.renewQuietly);
}
