import { action, observable } from 'mobx';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { MessageRow } from '../../../im/store/rows';

export enum LoadingStatus {
  NothingMore = -1,
  Idle = 0,
  Loading = 1,
}

type Direction = 'preLoadingStatus' | 'laterLoadingStatus';

export class ChatHistoryConTextStore {
  @observable accessor preLoadingStatus = LoadingStatus.Idle;
  @observable accessor laterLoadingStatus = LoadingStatus.Idle;
  /** Oldest first. */
  @observable.ref accessor messages: readonly MessageRow[];

  constructor(message: MessageRow) {
    this.messages = [message];
  }

  getLaterMessages = async (message: MessageRow) => {
    if (!this.begin('laterLoadingStatus')) return;
    const later = await ChatLocalDb.getLaterMessages(message).catch(() => undefined);
    this.end('laterLoadingStatus', later, () => [...this.messages, ...later!]);
  };

  getPreMessages = async (message: MessageRow) => {
    if (!this.begin('preLoadingStatus')) return;
    const earlier = await ChatLocalDb.getPreMessages(message).catch(() => undefined);
    this.end('preLoadingStatus', earlier, () => [...earlier!.reverse(), ...this.messages]);
  };

  @action private begin(direction: Direction) {
    if (this[direction] !== LoadingStatus.Idle) return false;
    this[direction] = LoadingStatus.Loading;
    return true;
  }

  /** If a page fails to load, the user can try again. */
  @action private end(direction: Direction, found: MessageRow[] | undefined, join: () => MessageRow[]) {
    this[direction] = found?.length === 0 ? LoadingStatus.NothingMore : LoadingStatus.Idle;
    if (found?.length) this.messages = join();
  }
}
