import { screenInFront } from '../../../navigation/NavigationService';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { GroupNoticeApi, type GroupNoticeRecord } from '../GroupNoticeApi';
import { askToDelete } from './deleteNotice';

export class GroupNoticeDetailStore extends RecordStore<GroupNoticeRecord> {
  constructor(id: string) {
    super('加载中', () => GroupNoticeApi.getNotice(id));
  }

  get message() {
    return this.data;
  }

  getNotification = this.load;

  deleteNotification = (id: string) => askToDelete(id, screenInFront().goBack, () => this.load());
}
