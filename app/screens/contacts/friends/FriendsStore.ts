import { type Friend, FriendApi } from '../../../im/FriendApi';
import { RecordStore } from '../../../ui/loading/RecordStore';

export class FriendsStore extends RecordStore<Friend[], [keyword?: string]> {
  constructor() {
    super('加载中', (keyword = '') => FriendApi.getFriendList(keyword));
  }

  get friendList() {
    return this.data;
  }

  getFriendList = this.load;
}
