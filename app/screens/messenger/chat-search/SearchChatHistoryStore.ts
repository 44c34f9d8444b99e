import dayjs from 'dayjs';
import { action, computed, observable } from 'mobx';
import type { MemberInfo } from '../../../im/messages';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { MessageRow } from '../../../im/store/rows';
import { navigate } from '../../../navigation/NavigationService';
import type { ChatSessionStore } from '../../../stores/ChatSessionStore';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { searchChat } from './searchChat';

/** Searches the messages of a conversation by text, sender and date. */
export class SearchChatHistoryStore {
  @observable accessor searchString = '';
  @observable accessor isShowFilter = false;
  @observable.ref accessor selectedPerson: MemberInfo[] = [];
  @observable.ref accessor startDate: Date | undefined;
  @observable.ref accessor endDate: Date | undefined;
  private readonly found = new RecordStore('加载中', () => this.search());

  constructor(private readonly session: ChatSessionStore) {}

  /** Missing as long as nothing is searched for. */
  get messages() {
    return this.found.data?.messages;
  }

  /** False while the phone has only a part of the history. */
  get isWhole() {
    return this.found.data?.isWhole;
  }

  @computed get summary() {
    const people = this.selectedPerson.length ? `${this.selectedPerson.length}人` : '';
    return this.startDate ? `${people}/从${dayjs(this.startDate).format('YYYY-MM-DD')}起` : people;
  }

  @action.bound onChange(text: string) {
    this.searchString = text;
  }

  onSubmit = () => this.getMessages();

  @action.bound onCancel() {
    this.searchString = '';
    void this.getMessages();
  }

  @action.bound onPressFilter() {
    this.isShowFilter = !this.isShowFilter;
  }

  @action.bound onChangeStartDate(date: Date) {
    this.startDate = date;
  }

  @action.bound onChangeEndDate(date: Date) {
    this.endDate = date;
  }

  @action.bound selectedPersonCb(people: MemberInfo[]) {
    this.selectedPerson = people;
  }

  @action.bound onResetCondition() {
    this.selectedPerson = [];
    this.startDate = undefined;
    this.endDate = undefined;
    void this.getMessages();
  }

  @action.bound onConfirm() {
    this.isShowFilter = false;
    void this.getMessages();
  }

  getMessages = this.found.load;

  /** A search needs a text or a sender. Dates only narrow it. */
  private async search() {
    if (!this.selectedPerson.length && !this.searchString.trim()) return undefined;
    const { conversation } = this.session;
    const messages = await searchChat(conversation, {
      keywords: this.searchString,
      from: this.selectedPerson.map(({ id }) => id),
      startDate: this.startDate?.getTime(),
      endDate: this.endDate?.getTime(),
    });
    return { messages, isWhole: await ChatLocalDb.hasWholeHistory(conversation) };
  }

  onSelectSender = () =>
    navigate('SelectSendPersonScreen', {
      session: this.session,
      selectedPerson: this.selectedPerson.map(({ id }) => id),
      selectedPersonCb: this.selectedPersonCb,
    });

  onPressChatItem = (message: MessageRow) => {
    const { title, conversation } = this.session;
    navigate('ChatHistoryConTextScreen', { title, conversation, message });
  };
}
