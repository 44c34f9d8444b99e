import { action, computed, observable } from 'mobx';
import { AppState, type AppStateStatus } from 'react-native';
import { EventType, MsgType } from '../../../im/constants';
import type { Conversation } from '../../../im/Conversation';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { follow } from '../../../im/Listeners';
import type { NormalisedMessage } from '../../../im/normaliseMessage';
import { OrgDBIterator } from '../../../im/store/OrgDBIterator';
import { formatMessage, type MessageRow } from '../../../im/store/rows';
import { MessageWorkType, PageEventType } from '../../../im/syncTypes';
import type { ScreenProperties } from '../../../navigation/BaseScreen';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { LazyRequest } from '../../../ui/loading/attempt';
import type { Category } from './categories';
import { updateWorkMessage } from './noticeUpdates';
import { selectOrganisations, showAgain } from './organisations';
import { WaitHandleStore } from './WaitHandleStore';

export interface OrgMessageListParams {
  /** A push notice may come without a conversation; then the organisation with the latest notice is shown. */
  conversation?: Conversation;
  /** The list scrolls to this notice. */
  messageId?: string;
}

const byTime = (one: MessageRow, other: MessageRow) => one.timestamp - other.timestamp || (one.id < other.id ? -1 : 1);

/** The work notices of an organisation. */
export class OrgMessageListStore extends WaitHandleStore {
  @observable.ref accessor conversation: Conversation | undefined;
  @observable accessor searchedMessageId = '';
  @observable accessor isLoading = true;
  @observable private accessor hasFailed = false;

  private iterator: OrgDBIterator | undefined;
  /** Notices that changed since they were loaded. Only their own cards are drawn again. */
  private changed = observable.map<string, MessageRow>({}, { deep: false });
  /** Notices that were drawn while the user was looking at something else. They are marked as read on return. */
  private drawn: MessageRow[] = [];
  private stops: (() => void)[] = [];

  constructor(private navigation: ScreenProperties<OrgMessageListParams>['navigation']) {
    super();
  }

  /** The notices did not load, and nobody knows whether there are any. */
  @computed get isMissing() {
    return (this.hasFailed && !this.messageList.length) || (this.isWaitHandle && this.knowsWaiting === false);
  }

  @computed get isAsking() {
    return this.isLoading || (this.isWaitHandle && this.knowsWaiting === undefined);
  }

  reload = async () => {
    await this.open({ conversation: this.conversation });
    if (this.isWaitHandle) await this.getWaitHandleList();
  };

  latest = (record: MessageRow) => this.changed.get(record.id) ?? record;

  get org() {
    const { orgInfo, id, name } = this.conversation!;
    return orgInfo ?? { id, name };
  }

  start(params: OrgMessageListParams) {
    const state = AppState.addEventListener('change', this.onAppStateChangeListen);
    this.stops = [
      () => state.remove(),
      follow(velkuIM.IMClient, {
        [EventType.MESSAGE]: this.onReceiveListen,
        [EventType.MESSAGE_UPDATE]: this.onMessageUpdateListen,
        [EventType.RECONNECT]: this.catchUp,
      }),
    ];
    return this.open(params);
  }

  stop() {
    this.stops.forEach((stop) => stop());
    this.iterator?.stopSyncAction();
    this.iterator = undefined;
  }

  /** Called when the route is opened again while the screen is open. */
  takeParams({ conversation, messageId }: OrgMessageListParams) {
    if (messageId || (conversation && conversation.id !== this.conversation?.id)) void this.open({ conversation, messageId });
  }

  private async open({ conversation, messageId = '' }: OrgMessageListParams) {
    try {
      const shown = conversation ?? (await this.latestOrganisation());
      if (!shown) return this.endLoad();
      this.show(shown, messageId);
      await this.initData();
    } catch {
      this.endLoad(true);
    }
  }

  private async latestOrganisation() {
    const all = await selectOrganisations();
    const latest = all.find(({ lastMessage }) => lastMessage) ?? all[0];
    return latest && ConversationUtils.getConversationById(latest.id);
  }

  @action private show(conversation: Conversation, messageId: string) {
    const isOther = conversation.id !== this.conversation?.id;
    this.conversation = conversation;
    this.searchedMessageId = messageId;
    if (messageId) this.showAll();
    if (isOther && this.isWaitHandle) void this.getWaitHandleList();
    // The header shows the conversation's name. The message id is removed so that the notice is searched for only once.
    this.navigation.setParams({ conversation, messageId: undefined });
    showAgain(conversation).catch(() => {});
    this.markRead();
  }

  /** A filter could hide the notice that is searched for. */
  @action private showAll() {
    this.isWaitHandle = false;
    this.curSelectedCategory = undefined;
    emitAppEvent(PageEventType.MESSAGE_CATEGORY_CANCEL);
  }

  private createMessageIterator(searchedMessageId: string) {
    this.iterator?.stopSyncAction();
    const functionCategory = this.curSelectedCategory?.value;
    this.iterator = new OrgDBIterator({ conversation: this.conversation!, functionCategory, searchedMessageId });
  }

  /** Begins anew with the newest notices. */
  @action.bound private async initData() {
    this.messageList = [];
    this.changed.clear();
    this.drawn = [];
    this.isLoading = true;
    this.createMessageIterator(this.searchedMessageId);
    const { iterator } = this;
    const isAnswered = await LazyRequest(() => this.loadMessage(), '加载中');
    if (iterator === this.iterator) this.endLoad(isAnswered ? undefined : true);
  }

  @action private endLoad(hasFailed = !!this.iterator?.isCutOff) {
    this.isLoading = false;
    this.hasFailed = hasFailed;
    // If the service did not answer, the notice may still be found later, so the search goes on.
    if (!this.iterator?.isCutOff && !this.has(this.searchedMessageId)) this.endSearch();
  }

  private has = (id: string) => this.messageList.some((record) => record.id === id);

  /** Adds older notices: one page, or as many as are needed to reach the wanted ones. */
  protected async loadMessage(wanted?: string[]) {
    const { iterator } = this;
    const page = await (wanted ? iterator?.nextWith(wanted) : iterator?.next());
    if (page && iterator === this.iterator) this.add(page.value);
  }

  @action private add(rows: MessageRow[]) {
    const known = new Set(this.messageList.map(({ id }) => id));
    const news = rows.filter((row) => !known.has(row.id) && !this.latest(row).isDelete);
    if (news.length) this.messageList = [...news, ...this.messageList].sort(byTime);
  }

  onLoadListen = () => this.loadMessage();

  /** Loads what was missed while the link was down, and what the phone had not stored of the notices on the screen. */
  private catchUp = async () => {
    if (!this.conversation) return;
    if (this.searchedMessageId) return this.initData();
    this.createMessageIterator(this.messageList[0]?.id ?? '');
    await this.loadMessage();
    this.endLoad();
    this.markRead();
    if (this.isWaitHandle) await this.getWaitHandleList();
  };

  private isOfThis = ({ cid, type }: NormalisedMessage) => cid === this.conversation?.id && type === MsgType.WORK_REMIND;

  private onReceiveListen = (message: NormalisedMessage) => {
    if (!this.isOfThis(message)) return;
    this.add([formatMessage({ ...message })]);
    this.markRead();
  };

  private onMessageUpdateListen = (message: NormalisedMessage) => {
    if (this.isOfThis(message)) this.change(formatMessage({ ...message }));
  };

  @action private change(record: MessageRow) {
    this.changed.set(record.id, record);
    if (record.isDelete) this.messageList = this.messageList.filter(({ id }) => id !== record.id);
  }

  private onAppStateChangeListen = (state: AppStateStatus) => {
    if (state === 'background') this.iterator?.stopSyncAction();
    this.markRead();
  };

  /** Notices that come in while the user looks at something else stay unread until they return. */
  markRead = () => {
    if (!this.isInSight()) return;
    this.conversation?.read().catch(() => {});
    for (const record of this.drawn.splice(0)) this.updateIsReadStatus(this.latest(record));
  };

  private isInSight = () => AppState.currentState === 'active' && this.navigation.isFocused();

  /** A notice without anything to do is marked as read once it has been seen. */
  onCardDrawn = (record: MessageRow) => {
    if (record.workType !== MessageWorkType.READ_ONLY) return;
    if (this.isInSight()) this.updateIsReadStatus(this.latest(record));
    else this.drawn.push(record);
  };

  /** The header's events don't say which list they are for, and two can be open: the one in front takes them. */
  private isAddressed = () => this.navigation.isFocused();

  onPageTitleSelectListen = async ({ conversation: { id } }: { conversation: { id: string } }) => {
    if (!this.isAddressed()) return;
    const conversation = await ConversationUtils.getConversationById(id).catch(() => undefined);
    if (conversation) await this.open({ conversation });
  };

  onMessageCategorySelectListen = ({ category }: { category: Category }) => {
    if (this.isAddressed()) return this.filter(category);
  };

  onFilterCloseListen = () => {
    emitAppEvent(PageEventType.MESSAGE_CATEGORY_CANCEL);
    return this.filter();
  };

  @action private filter(category?: Category) {
    this.curSelectedCategory = category;
    return this.initData();
  }

  @action.bound onWaitHandleClickListen() {
    if (!this.isAddressed() || !this.conversation) return;
    this.isWaitHandle = true;
    return this.getWaitHandleList();
  }

  updateIsReadStatus = (record: MessageRow) => {
    if (record.isRead) return;
    this.change({ ...record, isRead: true });
    void updateWorkMessage(record, { isRead: true });
  };

  @action.bound endSearch() {
    this.searchedMessageId = '';
  }

  /** Ends the search once the list starts at the notice. */
  endFoundSearch() {
    if (!this.isLoading && this.has(this.searchedMessageId)) this.endSearch();
  }
}
