import { reaction } from 'mobx';
import { AppState } from 'react-native';
import type { NormalisedMessage } from '../im/normaliseMessage';
import { keyValue } from '../native/keyValue';
import { dropPlannedNotices, needsOwnNotices, planNotice, showNotice } from '../native/push';
import { AppStore } from '../services/AppStore';

/** Marks the notice of a reminder. */
export const LATER_REMIND = 'isLaterRemind';

/** Between two reminders, so that the second one is seen as another. */
const PAUSE = 400;

/** Older reminders are of no use any more. */
const LONGEST_AGE = 86_400_000;

const keyOf = (userId: string) => `remindedAt-${userId}`;

type Reminder = Pick<NormalisedMessage, 'laterContent' | 'conversationId' | 'messageId'>;

const subjectOf = ({ messageId }: Reminder) => `remind-${messageId}`;

const noticeOf = ({ laterContent = '', conversationId, messageId }: Reminder) => ({
  title: '稍后提醒',
  alert: laterContent,
  screen: 'OrgMessageListScreen',
  extraParams: JSON.stringify({ conversationId, messageId, creator: LATER_REMIND }),
});

/** Reminds the user of work notices: one after another, and only while they look at the app. */
class Reminders {
  private userId = '';
  private waiting: NormalisedMessage[] = [];
  private timer?: ReturnType<typeof setTimeout>;
  private stops: (() => void)[] = [];

  start(userId: string) {
    this.userId = userId;
    const returned = AppState.addEventListener('change', this.showNext);
    this.stops = [reaction(() => AppStore.isShowGlobalPopWindow, this.showSoon), () => returned.remove()];
  }

  stop() {
    clearTimeout(this.timer);
    for (const stop of this.stops) stop();
    this.waiting = [];
  }

  /** A reminder that has just come. If the user is elsewhere, an Android phone also shows a notice. */
  receive(reminder: NormalisedMessage) {
    this.add([reminder]);
    if (needsOwnNotices()) void showNotice(subjectOf(reminder), noticeOf(reminder));
  }

  /** The user has asked for a reminder. By then an Android phone may long have stopped the app, so it gets its notice now. */
  plan = (reminder: Reminder, date: number) => planNotice(subjectOf(reminder), noticeOf(reminder), date).catch(() => {});

  /** The next user of this phone must not see them. */
  forget() {
    this.stop();
    dropPlannedNotices().catch(() => {});
  }

  /** Reminders that came while there was no link. The service still has those that were shown already. */
  async catchUp(reminders: NormalisedMessage[]) {
    const shownUpTo = Math.max(Number(await keyValue.get(keyOf(this.userId))), Date.now() - LONGEST_AGE);
    this.add(reminders.filter(({ timestamp }) => Number(timestamp) > shownUpTo));
  }

  /** The user has followed the notice of a reminder. */
  drop = (messageId?: string) => {
    this.waiting = this.waiting.filter((reminder) => reminder.messageId !== messageId);
  };

  private add(reminders: NormalisedMessage[]) {
    const news = reminders.filter(({ id }) => !this.waiting.some((other) => other.id === id));
    this.waiting = [...this.waiting, ...news].sort((one, other) => Number(one.timestamp) - Number(other.timestamp));
    this.showNext();
  }

  private showSoon = () => {
    clearTimeout(this.timer);
    this.timer = setTimeout(this.showNext, PAUSE);
  };

  private showNext = () => {
    if (AppStore.isShowGlobalPopWindow || AppState.currentState !== 'active') return;
    const next = this.waiting.shift();
    if (!next) return;
    const { laterContent, conversationId, messageId, timestamp } = next;
    AppStore.setGlobalPopWindowContent({ laterContent: laterContent!, conversationId: conversationId!, messageId: messageId! });
    AppStore.setIsShowGlobalPopWindow(true);
    void keyValue.set(keyOf(this.userId), String(Number(timestamp)));
  };
}

export const reminders = new Reminders();
