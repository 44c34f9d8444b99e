import { action, observable } from 'mobx';
import { FriendApi, type Friend } from '../../im/FriendApi';
import { LazyRequest } from '../../ui/loading';
import { newestOnly } from './newestOnly';

export class FriendsStore {
  private begin = newestOnly();

  @observable accessor isRefreshing = false;
  @observable.ref accessor friendList: Friend[] = [];

  getFriendList = (keyword = '') => {
    const isNewest = this.begin();
    this.setRefreshing(true);
    return LazyRequest(async () => {
      try {
        const friends = await FriendApi.getFriendList(keyword);
        if (isNewest()) this.show(friends);
      } finally {
        if (isNewest()) this.setRefreshing(false);
      }
    }, '加载中');
  };

  @action private setRefreshing(value: boolean) {
    this.isRefreshing = value;
  }

  @action private show(friends: Friend[]) {
    this.friendList = friends;
  }
}
