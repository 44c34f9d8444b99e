import { Toast } from '@ant-design/react-native';
import { action, computed, observable } from 'mobx';
import { remarkOf } from '../../../im/conversationLooks';
import type { MemberInfo } from '../../../im/messages';
import { presentMembers } from '../../../im/people';
import { screenInFront } from '../../../navigation/NavigationService';
import { handBack } from '../../../navigation/sendAndClose';
import type { ChatSessionParams } from '../../../stores/ChatSessionStore';

export interface SelectSendPersonParams extends ChatSessionParams {
  /** The ids of the people chosen before. */
  selectedPerson: string[];
  selectedPersonCb: (people: MemberInfo[]) => void;
}

export interface SendPerson extends MemberInfo {
  isShow: boolean;
  isChecked: boolean;
  remark?: string;
}

export const MOST_SENDERS = 5;

export class SelectSendPersonStore {
  private readonly screen = screenInFront();
  /** The current members of the conversation. */
  @observable.ref accessor memberInfo: SendPerson[];

  constructor(private readonly params: SelectSendPersonParams) {
    this.memberInfo = presentMembers(params.session.conversation).map((member) => ({
      ...member,
      isShow: true,
      isChecked: params.selectedPerson.includes(member.id),
      remark: remarkOf(member.id),
    }));
  }

  @computed get shown() {
    return this.memberInfo.filter(({ isShow }) => isShow);
  }

  @computed get checked() {
    return this.memberInfo.filter(({ isChecked }) => isChecked);
  }

  @action.bound onChange(text: string) {
    this.memberInfo = this.memberInfo.map((member) => ({ ...member, isShow: member.name.includes(text) }));
  }

  onCancel = () => this.onChange('');

  @action.bound onPressItem(id: string) {
    const isNew = !this.checked.some((member) => member.id === id);
    if (isNew && this.checked.length === MOST_SENDERS) return void Toast.fail('最多选五个人', 2, undefined, false);
    this.memberInfo = this.memberInfo.map((member) => (member.id === id ? { ...member, isChecked: isNew } : member));
  }

  onConfirm = () => handBack(this.screen, () => this.params.selectedPersonCb(this.checked));
}
