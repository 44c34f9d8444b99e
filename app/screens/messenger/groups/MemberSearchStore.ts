import { action, observable } from 'mobx';

/** A member list whose search runs when the user submits it. */
export class MemberSearchStore {
  @observable accessor searchString = '';

  @action.bound onSubmit(text: string) {
    this.searchString = text;
  }

  @action.bound onCancel() {
    this.searchString = '';
  }
}
