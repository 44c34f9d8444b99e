import { action, computed, observable } from 'mobx';
import { Animated, Easing } from 'react-native';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { FriendApi } from '../../../im/FriendApi';
import { screenInFront } from '../../../navigation/NavigationService';
import { AddressBookApi, type MemberDetail } from '../../../services/contacts/AddressBookApi';
import { openPrivateChat } from '../../../stores/openChat';
import { LazyRequest } from '../../../ui/loading/attempt';
import { RecordStore } from '../../../ui/loading/RecordStore';

const LONGEST_REMARK = 10;
const LONGEST_MESSAGE = 20;
const TOO_LONG = '超过输入上限';

const introduction = () => `我是${userInfo!.name}`;

/** Shakes the error text if it is already shown. */
function flash(opacity: Animated.Value) {
  const fade = (toValue: number) => Animated.timing(opacity, { toValue, duration: 200, easing: Easing.linear, useNativeDriver: true });
  Animated.sequence([fade(0), fade(1)]).start();
}

export class MyQRCodeResultStore extends RecordStore<MemberDetail> {
  @observable private accessor typedRemark: string | undefined;
  @observable accessor verifyMsg = introduction();
  @observable accessor verifyModal = false;
  remarkMsgOpacity = new Animated.Value(1);
  verifyMsgOpacity = new Animated.Value(1);

  private saving?: Promise<unknown>;

  constructor(private readonly id: string) {
    super('', () => AddressBookApi.getMemberDetail(id));
  }

  get userData() {
    return this.data;
  }

  initData = this.load;

  @computed get remark() {
    return this.typedRemark ?? this.userData?.remark ?? '';
  }

  /** Friends can be written to, and so can oneself. */
  @computed get canChat() {
    return this.isSelf || !!this.userData?.isFriend;
  }

  get isSelf() {
    return this.id === userInfo?.userId;
  }

  @computed get remarkErrorTip() {
    return this.remark.length > LONGEST_REMARK ? TOO_LONG : '';
  }

  @computed get verifyMsgErrorTip() {
    return this.verifyMsg.length > LONGEST_MESSAGE ? TOO_LONG : '';
  }

  @action.bound onChangeRemark(text: string) {
    this.typedRemark = text;
  }

  @action.bound onChangeVerifyMsg(text: string) {
    this.verifyMsg = text;
  }

  onBlur = () => {
    if (this.userData?.isFriend && !this.remarkErrorTip) this.saving = this.updateRemark(this.id, this.remark);
  };

  /** The chat bears the remark, which the tap on the button may have begun to save. */
  onPressBtn = async () => {
    const { isInFront } = screenInFront();
    if (!this.canChat) return this.addFriend();
    await this.saving;
    if (isInFront()) await openPrivateChat({ ...this.userData!, id: this.id });
  };

  @action.bound addFriend() {
    if (this.remarkErrorTip) flash(this.remarkMsgOpacity);
    else this.verifyModal = true;
  }

  onPressVerify = async () => {
    if (this.verifyMsgErrorTip) return flash(this.verifyMsgOpacity);
    if (await ConversationUtils.createFriendRequest(this.verifyMsg, this.id).catch(() => false)) this.closeModal();
  };

  @action.bound onPressVerifyCancel() {
    this.closeModal();
    this.verifyMsg = introduction();
  }

  @action.bound private closeModal() {
    this.verifyModal = false;
  }

  /** A tap on a button takes the focus away and begins this, so it must not cover the button. */
  private updateRemark = (id: string, remark: string) =>
    LazyRequest(async () => {
      await FriendApi.updateMemberRemark(id, remark);
      await ConversationUtils.getRemarksList();
    }, '修改备注中...');
}
