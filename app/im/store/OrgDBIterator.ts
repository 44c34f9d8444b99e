import { MsgType } from '../constants';
import { isRefusal } from '../deliver';
import { inTurn } from '../inTurn';
import type { MessageCategoryType } from '../syncTypes';
import { fetchNews, fetchOldest, type HistorySource, loadWholePage, selectMessages, syncMessages } from './history';
import { insertMessage } from './messages';
import type { MessageRow } from './rows';

interface Options {
  conversation: HistorySource;
  functionCategory?: MessageCategoryType;
  /** If set, the first page reaches back to this notice. */
  searchedMessageId?: string;
}

const PAGE = 15;

const paging = inTurn();

/** The running download of older notices. There is only one: a newly opened list replaces it. */
let pull: { for: Options } | undefined;

/**
 * Reads the work notices of an organisation page by page, from the newest back; within a page the oldest comes first. Without an answer
 * from the service, the first page holds what the phone has stored, and later pages stay empty. Only `done` means that there are no more.
 */
export class OrgDBIterator {
  private oldest: MessageRow | undefined;
  private iteratorDone = false;
  /** True if the service didn't answer the last call, so that there may be more notices. */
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

  /** Reads all notices back to the oldest of these. */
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

  /** Reads back to the searched notice and one page beyond. If it isn't found, returns the newest page alone. */
  private async loadMessageWithId(searched: string) {
    const newest = await this.loadMessage();
    const between = await this.loadBackTo([searched]);
    return between ? [...(await this.loadMessage()), ...between, ...newest] : newest;
  }

  /** Undefined if none of the notices exists or the service doesn't answer. */
  private async loadBackTo(ids: string[]) {
    // The background download would fetch the same notices.
    pull = undefined;
    try {
      const from = await fetchOldest(this.options.conversation, ids);
      if (!from) return;
      const notices = await loadWholePage({ ...this.page, from });
      this.oldest = notices[0] ?? this.oldest;
      return notices;
    } catch (error) {
      // The next page continues from the same place.
      this.isCutOff = !isRefusal(error);
    }
  }

  /** Downloads older notices in the background. If it stops, the next page continues it. */
  private async getHistoryMessages() {
    const own = (pull = { for: this.options });
    try {
      await syncMessages(this.options.conversation, () => pull === own && !this.stopInterval);
    } catch {
      // The service can't be reached; the next page tries again.
    }
    if (pull === own) pull = undefined;
  }
}
