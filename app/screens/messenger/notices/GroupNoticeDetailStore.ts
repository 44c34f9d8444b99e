import { action, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { LazyRequest } from '../../../ui/attempt';
import { GroupNoticeApi, type GroupNoticeRecord } from '../GroupNoticeApi';
import { askToDelete } from './deleteNotice';

export class GroupNoticeDetailStore {
  @observable.ref accessor message: GroupNoticeRecord | undefined;

  constructor(private readonly id: string) {}

  getNotification = () => LazyRequest(async () => this.setMessage(await GroupNoticeApi.getNotice(this.id)), '加载中');

  deleteNotification = (id: string) => askToDelete(id, screenInFront().goBack);

  @action private setMessage(message: GroupNoticeRecord) {
    this.message = message;
  }
}
