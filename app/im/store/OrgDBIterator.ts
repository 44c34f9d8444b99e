import { MsgType } from '../constants';
import { inTurn } from '../inTurn';
import type { MessageCategoryType } from '../syncTypes';
import { fetchMissing, fetchNews, loadWholePage, selectMessages, type HistorySource } from './history';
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
let pulledFor: Options | undefined;

/**
 * The work notices of an organisation, a page at a time, from the newest back; each page oldest first. While the service does
 * not answer, the first page is what the phone has, and later ones are empty until it does: only `done` says that none is left.
 */
export class OrgDBIterator {
  private oldest: MessageRow | undefined;
  private iteratorDone = false;
  private stopInterval = false;

  constructor(private options: Options) {}

  static insertOrgMessage = insertMessage;

  next() {
    return paging(this, async () => {
      const searched = this.options.searchedMessageId;
      this.clearSearchedMessageId();
      const value = this.iteratorDone ? [] : await (searched ? this.loadMessageWithId(searched) : this.loadMessage());
      if (pulledFor !== this.options) void this.getHistoryMessages();
      return { value, done: this.iteratorDone };
    });
  }

  clearSearchedMessageId() {
    this.options.searchedMessageId = '';
  }

  stopSyncAction() {
    this.stopInterval = true;
  }

  private async loadMessage() {
    const { conversation, functionCategory } = this.options;
    const page = { conversation, functionCategory, type: MsgType.WORK_REMIND, before: this.oldest, limit: PAGE };
    let notices: MessageRow[];
    try {
      if (!this.oldest) await fetchNews(conversation);
      notices = await loadWholePage(page);
      this.iteratorDone = notices.length < PAGE;
    } catch {
      notices = this.oldest ? [] : await selectMessages(page);
    }
    this.oldest = notices[0] ?? this.oldest;
    return notices;
  }

  /** All notices back to the searched one and a page before it; the newest page alone when it is not among them. */
  private async loadMessageWithId(searched: string) {
    const newest = await this.loadMessage();
    const isAll = this.iteratorDone;
    let notices = newest;
    for (let page = newest; page.length; notices = [...page, ...notices]) {
      const found = page.some(({ id }) => id === searched);
      page = await this.loadMessage();
      if (found) return [...page, ...notices];
    }
    [this.oldest] = newest;
    this.iteratorDone = isAll;
    return newest;
  }

  /** Stores the older notices meanwhile; where it ends, the next page goes on. */
  private async getHistoryMessages() {
    pulledFor = this.options;
    try {
      while (pulledFor === this.options && !this.stopInterval && (await fetchMissing(this.options.conversation)))
        await new Promise((resolve) => setTimeout(resolve, PULL_PAUSE));
    } catch {
      // The service cannot be reached now.
    }
    if (pulledFor === this.options) pulledFor = undefined;
  }
}
