import { action, observable } from 'mobx';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { type ContactDetail, FriendApi } from '../../../im/FriendApi';
import type { ScreenProperties } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { openPrivateChat } from '../../../stores/openChat';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { attempt } from '../../../ui/loading/attempt';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { endFriendship } from '../friends/endFriendship';
import type { SimpleTextEdit } from './SimpleTextEditScreen';

export interface MemberInfoParams {
  /** Any record of the person. */
  member: { id: string };
  /** The screen was opened within the messages tab. */
  chatTab?: boolean;
}

const REMARK_RULES = [{ pattern: /^.{0,10}$/, message: '备注最多10个字' }];

export class MemberInfoStore extends RecordStore<ContactDetail> {
  @observable accessor isAddingFriend = false;

  constructor(
    readonly id: string,
    private readonly navigation: ScreenProperties<object>['navigation'],
    private readonly chatTab?: boolean,
  ) {
    super('数据加载中...', () => FriendApi.getContactDetail(id));
  }

  get member() {
    return this.data;
  }

  fetchData = this.load;

  get remark() {
    return this.member?.remark ?? '';
  }

  get isSelf() {
    return this.id === userInfo?.userId;
  }

  @action.bound setAddingFriend(value: boolean) {
    this.isAddingFriend = value;
  }

  onEditRemark = () =>
    navigate('SimpleTextEditScreen', {
      title: '编辑备注名',
      oriText: this.remark,
      placeholder: '请输入备注名',
      rules: REMARK_RULES,
      callBack: this.updateRemark,
    } satisfies SimpleTextEdit);

  updateRemark = (remark: string) =>
    attempt('修改备注中...', async () => {
      await FriendApi.updateMemberRemark(this.id, remark);
      await ConversationUtils.getRemarksList();
      this.setData({ ...this.member!, remark });
    });

  /** Opens the chat in the messages tab, above the list of chats. */
  sendMessage = () =>
    openPrivateChat(this.member!, () => {
      if (this.chatTab) this.navigation.reset({ index: 0, routes: [{ name: 'ChatHomeScreen' }] });
      else navigate('MainStack');
    });

  deleteFriend = () =>
    ModalAlert({
      title: '删除好友后，会一并删除与对方的会话记录。确定删除吗？',
      confirmStr: '删除',
      onPress: () => void this.unfriend(),
    });

  private unfriend = async () => {
    const isDone = await sendAndClose({ working: '提交中', send: () => endFriendship(this.id), done: '删除成功' });
    if (!isDone) await this.fetchData();
  };
}
