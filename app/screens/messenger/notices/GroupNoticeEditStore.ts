import { Toast } from '@ant-design/react-native';
import { action, computed, observable } from 'mobx';
import { MsgType } from '../../../im/constants';
import { awaitConnection } from '../../../im/IMConnectionMonitor';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { ToldAlready } from '../../../services/http/refusal';
import type { ChatSessionStore } from '../../../stores/ChatSessionStore';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { regSpaceWrap } from '../../../ui/texts/regSpaceWrap';
import { GroupNoticeApi, type GroupNoticeRecord } from '../GroupNoticeApi';

export class GroupNoticeEditStore {
  @observable accessor inputString: string;
  submitting = false;
  /** True after the text was saved, when leaving loses nothing. */
  isPublished = false;
  private id: string | undefined;
  /** The text that this one replaces. */
  private known?: string;

  constructor(
    private readonly session: ChatSessionStore,
    private readonly message?: GroupNoticeRecord,
  ) {
    this.inputString = message?.content ?? '';
    this.id = message?.id;
    this.known = message?.content;
  }

  @computed get isEmpty() {
    return !this.inputString.trim();
  }

  get isChanged() {
    return !this.isPublished && this.inputString.trim() !== (this.message?.content ?? '').trim();
  }

  @action.bound onChange(text: string) {
    this.inputString = text;
  }

  publish = async () => {
    if (this.isEmpty) return void Toast.fail('内容不能为空', 2, undefined, false);
    if (this.submitting) return;
    this.submitting = true;
    await sendAndClose({
      working: '提交中',
      send: async () => {
        await awaitConnection();
        await this.modifyRealTime(await this.save());
      },
    });
    this.submitting = false;
  };

  /** Saves the notice and returns its id. If only the message to the chat failed, the next try doesn't create a second notice. */
  private async save() {
    const content = regSpaceWrap(this.inputString);
    if (this.id) await this.correct(this.id, content);
    else this.id = (await GroupNoticeApi.addNotice(this.session.id, content)).id;
    return this.id;
  }

  /** What another manager has written meanwhile is shown first. Whoever publishes again has read it. */
  private async correct(id: string, content: string) {
    const now = await GroupNoticeApi.getNotice(id);
    if (now.content !== this.known && now.content !== content) {
      this.known = now.content;
      ModalAlert({ type: ModalType.onlyOne, title: '公告已被其他管理员修改', content: now.content, confirmStr: '知道了' });
      throw new ToldAlready();
    }
    await GroupNoticeApi.editNotice(id, content);
    this.known = content;
  }

  /** Posts the notice in the group's chat and mentions everybody. */
  private async modifyRealTime(tavroId: string) {
    const group = this.session.conversation;
    const content = { text: this.inputString, tavroId };
    const sent = await group.appSend({ type: MsgType.NOTIFICATION, content, mentionAll: true });
    this.session.show([sent!]);
    await ChatLocalDb.insertMessage({ ...sent! });
    await ChatLocalDb.insertConversations([group]);
    this.isPublished = true;
  }
}
