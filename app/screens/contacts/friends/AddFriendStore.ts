import { action, observable } from 'mobx';
import { type FoundUser, FriendApi } from '../../../im/FriendApi';
import { goBack } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notices/notice';
import { newestOnly } from '../../../services/utils/newestOnly';
import { openPrivateChat } from '../../../stores/openChat';
import { LazyRequest } from '../../../ui/loading/attempt';

export class AddFriendStore {
  private begin = newestOnly();

  @observable.ref accessor searchData: FoundUser | undefined;
  /** The platform knows nobody with this number. */
  @observable accessor isNobody = false;
  @observable accessor isAsking = false;

  /** The person found belongs to the old number, so they disappear when it changes. */
  @action.bound onChange() {
    this.begin();
    this.searchData = undefined;
    this.isNobody = false;
  }

  onSearch = async (phone: string) => {
    const isNewest = this.begin();
    await LazyRequest(async () => {
      const user = await FriendApi.getUserByPhone(phone);
      if (!isNewest()) return;
      this.show(user || undefined);
      if (!user) notice.fail('无法找到该用户，请检查手机号是否正确');
    }, '查询中');
  };

  onPressFriend = () => {
    const user = this.searchData!;
    if (user.friend || user.id === userInfo?.userId) void openPrivateChat(user, goBack);
    else this.setAsking(true);
  };

  @action.bound setAsking(value: boolean) {
    this.isAsking = value;
  }

  @action private show(user?: FoundUser) {
    this.searchData = user;
    this.isNobody = !user;
  }
}
