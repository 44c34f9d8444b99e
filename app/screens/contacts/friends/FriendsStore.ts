import { action, observable } from 'mobx';
import { type Friend, FriendApi } from '../../../im/FriendApi';
import { newestOnly } from '../../../services/newestOnly';
import { LazyRequest } from '../../../ui/attempt';

export class FriendsStore {
  private begin = newestOnly();

  @observable.ref accessor friendList: Friend[] | undefined;

  getFriendList = (keyword = '') => {
    const isNewest = this.begin();
    return LazyRequest(async () => {
      const friends = await FriendApi.getFriendList(keyword);
      if (isNewest()) this.show(friends);
    }, '加载中');
  };

  @action private show(friends: Friend[]) {
    this.friendList = friends;
  }
}
