import { MsgType } from '../constants';
import type { MessageCategoryType } from '../syncTypes';
import { fetchMissing, loadMessages, type HistorySource } from './history';
import { insertMessage } from './messages';
import type { MessageRow } from './rows';

interface Options {
  /** With the time of its newest notice, as the stored row has it. */
  conversation: HistorySource;
  functionCategory?: MessageCategoryType;
  /** The first page reaches back to this notice. */
  searchedMessageId?: string;
}

const PAGE = 15;
const PULL_PAUSE = 100;

/** The work notices of an organisation, a page at a time, from the newest back; each page oldest first. */
export class OrgDBIterator {
  private oldest: MessageRow | undefined;
  private iteratorDone = false;
  private stopInterval = false;
  private pulling: Promise<void> | undefined;

  constructor(private options: Options) {}

  static insertOrgMessage = insertMessage;

  async next() {
    if (this.iteratorDone) return { value: [], done: true };
    const value = this.options.searchedMessageId ? await this.loadMessageWithId(this.options.searchedMessageId) : await this.loadMessage();
    this.iteratorDone = value.length < PAGE;
    this.pulling ??= this.getHistoryMessages();
    return { value, done: this.iteratorDone };
  }

  clearSearchedMessageId() {
    this.options.searchedMessageId = '';
  }

  stopSyncAction() {
    this.stopInterval = true;
  }

  private async loadMessage() {
    const { conversation, functionCategory } = this.options;
    const page = await loadMessages({ conversation, functionCategory, type: MsgType.WORK_REMIND, before: this.oldest, limit: PAGE });
    this.oldest = page[0] ?? this.oldest;
    return page;
  }

  /** All notices back to the searched one and a page before it; the newest page alone when it is not among them. */
  private async loadMessageWithId(searched: string) {
    const newest = await this.loadMessage();
    let notices = newest;
    for (let page = newest; page.length; notices = [...page, ...notices]) {
      const found = page.some(({ id }) => id === searched);
      page = await this.loadMessage();
      if (found) return [...page, ...notices];
    }
    this.oldest = newest[0];
    return newest;
  }

  /** Stores the older notices meanwhile; where it ends, the next opening goes on. */
  private async getHistoryMessages() {
    try {
      while (!this.stopInterval && (await fetchMissing(this.options.conversation)))
        await new Promise((resolve) => setTimeout(resolve, PULL_PAUSE));
    } catch {
      // The service cannot be reached now.
    }
  }
}
