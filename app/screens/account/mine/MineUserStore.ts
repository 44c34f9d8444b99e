import { action, computed, observable } from 'mobx';
import { LazyRequest } from '../../../ui/loading/attempt';
import { MineApi, type SentUserData, type UserData } from './api';

/** The user's own record, as last received from the server. */
class MineUserStoreClass {
  @observable.ref accessor userData: Partial<UserData> = {};
  private session = 0;
  private saved = 0;
  private lastSave: Promise<unknown> = Promise.resolve();

  /** The record once it has loaded. Before that nothing can be edited. */
  @computed get record() {
    return this.userData.id === undefined ? undefined : (this.userData as UserData);
  }

  /** What can be shown of the user: until the record has loaded, what the login has brought. */
  @computed get known(): Partial<UserData> {
    const { userId: id, name, avatar, phone } = userInfo ?? {};
    return { id, name, avatar, phone, ...this.userData };
  }

  load = () => LazyRequest(this.fetchData);

  @action.bound private setUserData(record: Partial<UserData>) {
    this.userData = record;
  }

  /** Fetches the record. If something is saved meanwhile, fetches it again, because the reply may be older. */
  fetchData = async () => {
    const { session, saved } = this;
    const record = await MineApi.getUserData();
    if (session !== this.session) return;
    if (saved === this.saved) this.setUserData(record);
    else await this.fetchData();
  };

  /**
   * Saves a change. The platform takes only whole records, so the newest one is read first: it may have been changed on another phone.
   * Changes are saved one after another.
   */
  save(change: Partial<UserData>, send: (record: SentUserData) => Promise<unknown> = MineApi.modifyUserData) {
    const { session } = this;
    const turn = this.lastSave.then(async () => {
      if (session !== this.session) return;
      const record = await MineApi.getUserData();
      if (session !== this.session) return;
      await send({ ...record, ...change });
      if (session !== this.session) return;
      this.saved += 1;
      this.setUserData({ ...record, ...change });
    });
    this.lastSave = turn.catch(() => {});
    return turn;
  }

  /** Deletes the record at logout and makes late replies be ignored. */
  @action.bound clear() {
    this.session += 1;
    this.userData = {};
  }
}

export const MineUserStore = new MineUserStoreClass();
