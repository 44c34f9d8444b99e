import { action, computed, observable } from 'mobx';
import { MineApi, type SentUserData, type UserData } from './api';

/** The signed-in user's record as the server last told it. */
class MineUserStoreClass {
  @observable.ref accessor userData: Partial<UserData> = {};
  private session = 0;
  private saved = 0;
  private lastSave: Promise<unknown> = Promise.resolve();

  /** Before this there is nothing to edit, and no card to show. */
  @computed get isLoaded() {
    return this.userData.id !== undefined;
  }

  @action.bound private setUserData(record: Partial<UserData>) {
    this.userData = record;
  }

  /** Asks again when something was saved meanwhile: the reply can be from before. */
  fetchData = async () => {
    const { session, saved } = this;
    const record = await MineApi.getUserData();
    if (session !== this.session) return;
    if (saved === this.saved) this.setUserData(record);
    else await this.fetchData();
  };

  /** Sends the whole record with the change laid over it: each one starts from the record that the one before it left. */
  save(change: Partial<UserData>, send: (record: SentUserData) => Promise<unknown> = MineApi.modifyUserData) {
    const { session } = this;
    const turn = this.lastSave.then(async () => {
      if (session !== this.session) return;
      await send({ ...this.userData, ...change });
      if (session !== this.session) return;
      this.saved += 1;
      this.setUserData({ ...this.userData, ...change });
    });
    this.lastSave = turn.catch(() => {});
    return turn;
  }

  /** The next user must meet nothing of this one, a late reply included. */
  @action.bound clear() {
    this.session += 1;
    this.userData = {};
  }
}

export const MineUserStore = new MineUserStoreClass();
