import { action, computed, observable } from 'mobx';
import { MineApi, type SentUserData, type UserData } from './api';

/** The signed-in user's record as the server last told it. */
class MineUserStoreClass {
  @observable.ref accessor userData: Partial<UserData> = {};
  private session = 0;
  private last: Promise<unknown> = Promise.resolve();

  /** Before this there is nothing to edit, and no card to show. */
  @computed get isLoaded() {
    return this.userData.id !== undefined;
  }

  @action.bound private setUserData(record: Partial<UserData>) {
    this.userData = record;
  }

  @action.bound fetchData() {
    return this.inTurn(MineApi.getUserData);
  }

  /** Sends the whole record with the change laid over it. */
  @action.bound save(change: Partial<UserData>, send: (record: SentUserData) => Promise<unknown> = MineApi.modifyUserData) {
    return this.inTurn(async () => {
      const record = { ...this.userData, ...change };
      await send(record);
      return record;
    });
  }

  /** The next user must meet nothing of this one, a late reply included. */
  @action.bound clear() {
    this.session += 1;
    this.userData = {};
  }

  /** One request after the other: a change always starts from the record that the one before it left. */
  private inTurn(request: () => Promise<Partial<UserData>>) {
    const { session } = this;
    const turn = this.last.then(async () => {
      if (session !== this.session) return;
      const record = await request();
      if (session === this.session) this.setUserData(record);
    });
    this.last = turn.catch(() => {});
    return turn;
  }
}

export const MineUserStore = new MineUserStoreClass();
