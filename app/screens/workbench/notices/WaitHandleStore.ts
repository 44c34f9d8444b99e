import { action, computed, observable } from 'mobx';
import type { MessageRow } from '../../../im/store/rows';
import { attempt } from '../../../ui/loading/attempt';
import { OrgMessageApi } from './api';
import type { Category } from './categories';

/** The notices that the user has put aside, among those of an organisation. */
export abstract class WaitHandleStore {
  /** The oldest first. */
  @observable.ref accessor messageList: MessageRow[] = [];
  /** Only what the user has put aside is shown. */
  @observable accessor isWaitHandle = false;
  @observable.ref accessor waitHandleList: string[] = [];
  /** Whether the platform has said what is put aside. Undefined while it is asked. */
  @observable protected accessor knowsWaiting: boolean | undefined;
  @observable.ref accessor curSelectedCategory: Category | undefined;

  abstract get org(): { id: string };

  /** Adds older notices, as many as are needed to reach these. */
  protected abstract loadMessage(wanted: string[]): Promise<void>;

  @computed get waitHandleMessageList() {
    const waiting = new Set(this.waitHandleList);
    return this.messageList.filter(({ id }) => waiting.has(id));
  }

  @computed get shownList() {
    return this.isWaitHandle ? this.waitHandleMessageList : this.messageList;
  }

  @action.bound onWaitHandleCloseListen() {
    this.isWaitHandle = false;
  }

  protected async getWaitHandleList() {
    const { id: orgId } = this.org;
    this.setWaiting(undefined);
    const ids = await OrgMessageApi.getLaterMesList({ orgId }).catch(() => undefined);
    if (orgId !== this.org.id) return;
    if (!ids) return this.setWaiting(false);
    // Some may be older than the notices that are loaded.
    const known = new Set(this.messageList.map(({ id }) => id));
    const missing = ids.filter((id) => !known.has(id));
    if (missing.length) await this.loadMessage(missing);
    if (orgId === this.org.id) this.setWaiting(true, ids);
  }

  @action private setWaiting(isKnown: boolean | undefined, ids = this.waitHandleList) {
    this.knowsWaiting = isKnown;
    this.waitHandleList = ids;
  }

  onHandleListen = async ({ id }: MessageRow) => {
    const { id: orgId } = this.org;
    if (await attempt('请求中', () => OrgMessageApi.cancelWaitHandle({ messageIds: [id], orgId }))) this.cutWaitHandleList([id]);
  };

  /** Sends the ids that are shown, because a filter may hide others. Without a filter an empty list means all. */
  onAllHandleListen = async () => {
    const isFiltered = !!this.curSelectedCategory;
    const ids = isFiltered ? this.waitHandleMessageList.map(({ id }) => id) : this.waitHandleList;
    if (isFiltered && !ids.length) return;
    const handled = OrgMessageApi.cancelWaitHandle({ messageIds: isFiltered ? ids : [], orgId: this.org.id });
    await handled.then(() => this.cutWaitHandleList(ids)).catch(() => {});
  };

  @action private cutWaitHandleList(handled: string[]) {
    this.waitHandleList = this.waitHandleList.filter((id) => !handled.includes(id));
  }
}
