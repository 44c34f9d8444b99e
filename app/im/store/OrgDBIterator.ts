import { MsgType } from '../constants';
import { isRefusal } from '../deliver';
import { inTurn } from '../inTurn';
import type { MessageCategoryType } from '../syncTypes';
import { fetchMissing, fetchNews, fetchOldest, loadWholePage, selectMessages, type HistorySource } from './history';
import { insertMessage } from './messages';
import type { MessageRow } from './rows';

interface Options {
  conversation: HistorySource;
  functionCategory?: MessageCategoryType;
  /** The first page reaches back to this notice. */
  searchedMessageId?: string;
}

const PAGE = 15;
const PULL_PAUSE = 100;

const paging = inTurn();

/** One pull is enough: a list that begins anew takes it over. */
let pull: { for: Options } | undefined;

/**
 * The work notices of an organisation, a page at a time, from the newest back; each page oldest first. While the service does
 * not answer, the first page is what the phone has, and later ones are empty until it does: only `done` says that none is left.
 */
export class OrgDBIterator {
  private oldest: MessageRow | undefined;
  private iteratorDone = false;
  /** The service did not answer the last time: there may be more than what was given. */
  isCutOff = false;
  private stopInterval = false;

  constructor(private options: Options) {}

  static insertOrgMessage = insertMessage;

  next() {
    return this.load(async () => {
      const searched = this.options.searchedMessageId;
      this.clearSearchedMessageId();
      return searched ? this.loadMessageWithId(searched) : this.loadMessage();
    });
  }

  /** All older notices back to the oldest of these. */
  nextWith(ids: string[]) {
    return this.load(async () => (await this.loadBackTo(ids)) ?? []);
  }

  private load(work: () => Promise<MessageRow[]>) {
    return paging(this, async () => {
      this.isCutOff = false;
      const value = this.iteratorDone ? [] : await work();
      if (pull?.for !== this.options) void this.getHistoryMessages();
      return { value, done: this.iteratorDone };
    });
  }

  clearSearchedMessageId() {
    this.options.searchedMessageId = '';
  }

  stopSyncAction() {
    this.stopInterval = true;
  }

  private get page() {
    const { conversation, functionCategory } = this.options;
    return { conversation, functionCategory, type: MsgType.WORK_REMIND, before: this.oldest, limit: PAGE };
  }

  private async loadMessage() {
    const { page } = this;
    let notices: MessageRow[];
    try {
      if (!this.oldest) await fetchNews(page.conversation);
      notices = await loadWholePage(page);
      this.iteratorDone = notices.length < PAGE;
    } catch (error) {
      this.isCutOff = !isRefusal(error);
      notices = this.oldest ? [] : await selectMessages(page);
    }
    this.oldest = notices[0] ?? this.oldest;
    return notices;
  }

  /** All notices back to the searched one and a page before it; the newest page alone when it is not among them. */
  private async loadMessageWithId(searched: string) {
    const newest = await this.loadMessage();
    const between = await this.loadBackTo([searched]);
    return between ? [...(await this.loadMessage()), ...between, ...newest] : newest;
  }

  /** Nothing when none of them is there, or the service does not answer. */
  private async loadBackTo(ids: string[]) {
    // It would ask for the same.
    pull = undefined;
    try {
      const from = await fetchOldest(this.options.conversation, ids);
      if (!from) return;
      const notices = await loadWholePage({ ...this.page, from });
      this.oldest = notices[0] ?? this.oldest;
      return notices;
    } catch (error) {
      // The next page goes on from where this one began.
      this.isCutOff = !isRefusal(error);
    }
  }

  /** Stores the older notices meanwhile; where it ends, the next page goes on. */
  private async getHistoryMessages() {
    const own = (pull = { for: this.options });
    try {
      while (pull === own && !this.stopInterval && (await fetchMissing(this.options.conversation)))
        await new Promise((resolve) => setTimeout(resolve, PULL_PAUSE));
    } catch {
      // The service cannot be reached now.
    }
    if (pull === own) pull = undefined;
  }
}
