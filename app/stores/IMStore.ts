import { action, observable, runInAction } from 'mobx';
import { FriendApi } from '../im/FriendApi';
import IMConnectionMonitor, { endFirstTry, FIRST_DELAY, LONGEST_DELAY } from '../im/IMConnectionMonitor';
import { inTurn } from '../im/inTurn';
import { recallPeople } from '../im/people';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import type { ConversationRow } from '../im/store/rows';
import { isOffline } from '../native/isOffline';
import { currentLogin, duringLogin, LoginEnded } from '../services/session/login';
import { fetchAll, followMessenger } from './messengerEvents';
import { outgoing } from './OutgoingMessages';
import { reminders } from './reminders';

/** Friend requests aren't listed, because they have their own badge. Neither are system conversations without messages. */
const isListed = ({ isSys, system, lastMessage }: ConversationRow) => !isSys && !(system && !lastMessage);

/** The service's codes for an application or a person that it doesn't let in. Everything else passes. */
const REFUSALS = [4100, 4102, 4103, 4106, 4110];

const reading = inTurn();

/** Holds the conversation list, and starts the user's messaging client. */
class IMStoreClass {
  /** Newest first. */
  @observable.ref accessor conversationList: ConversationRow[] = [];
  @observable.ref accessor conversationTopIdArr: { conversationId: string }[] = [];
  @observable accessor isInitializing = false;

  /** The user whose conversations the list holds. Undefined if the last read failed. */
  private listOf: string | undefined;
  private stopFollowing = () => {};

  checkInitStatus() {
    if (velkuIM.IMClient?.id === userInfo?.userId) throw new Error('客户端已初始化');
    if (this.isInitializing) throw new Error('客户端正在初始化');
    return true;
  }

  /** Starts the user's messaging client, once per session. */
  @action.bound async init() {
    try {
      this.checkInitStatus();
    } catch {
      return false;
    }
    this.isInitializing = true;
    const login = currentLogin();
    try {
      // Also opens the phone's own messages while the link is under way, which takes longest on a weak line.
      ChatLocalDb.initUnreadMsg().catch(() => {});
      await this.initClient();
      return true;
    } catch {
      return false;
    } finally {
      if (!login.isOver) this.endStart();
    }
  }

  @action private endStart() {
    endFirstTry();
    this.isInitializing = false;
  }

  async initClient() {
    if (await duringLogin(isOffline())) return;
    await this.createClient(userInfo!.userId);
    IMConnectionMonitor.addListenerIMCstatus();
    // Must come before the fetch, so that no event is missed during it.
    this.startIMEventListen();
    outgoing().resume();
    await fetchAll(this);
  }

  /** Creates the client, and tries again if the link or the service fails: nothing else would. */
  private async createClient(userId: string) {
    for (let delay = FIRST_DELAY; ; delay = Math.min(delay * 2, LONGEST_DELAY)) {
      try {
        return await duringLogin(velkuIM.createClient(userId));
      } catch (error) {
        if (error instanceof LoginEnded || REFUSALS.includes((error as { code: number }).code)) throw error;
      }
      endFirstTry();
      await duringLogin(new Promise((resolve) => setTimeout(resolve, delay)));
    }
  }

  startIMEventListen() {
    this.stopIMEventListen();
    if (velkuIM.IMClient) this.stopFollowing = followMessenger(velkuIM.IMClient, this);
  }

  stopIMEventListen() {
    this.stopFollowing();
    this.stopFollowing = () => {};
  }

  /** Removes all data of the user at logout. */
  @action.bound clear() {
    this.stopIMEventListen();
    reminders.forget();
    this.conversationList = [];
    this.conversationTopIdArr = [];
    this.listOf = undefined;
    this.isInitializing = false;
  }

  /** Updates the list with the conversations that changed. After a change of user or a failure it reads all of them. */
  getConversationsFromLocal() {
    return reading(this, async () => {
      const { userId } = userInfo!;
      const whole = this.listOf !== userId;
      this.listOf = undefined;
      if (whole) await recallPeople();
      const changed = await ChatLocalDb.selectChangedConversations();
      const rows = whole ? await ChatLocalDb.selectConversations() : this.merge(changed);
      if (userInfo?.userId !== userId) return;
      runInAction(() => (this.conversationList = rows.filter(isListed)));
      this.listOf = userId;
    });
  }

  async getConversationTopIds() {
    const pinned = await FriendApi.getTopConversationList();
    runInAction(() => (this.conversationTopIdArr = pinned));
  }

  private merge(changed: Awaited<ReturnType<typeof ChatLocalDb.selectChangedConversations>>) {
    const ids = new Set(changed.map(({ id }) => id));
    const rows = this.conversationList.filter(({ id }) => !ids.has(id));
    return [...rows, ...changed.flatMap(({ row }) => row ?? [])].sort((left, right) => right.sortBy - left.sortBy);
  }
}

export const IMStore = new IMStoreClass();
