import { action, observable } from 'mobx';

/** A list of members that is searched when the search is submitted. */
export class MemberSearchStore {
  @observable accessor searchString = '';

  @action.bound onSubmit(text: string) {
    this.searchString = text;
  }

  @action.bound onCancel() {
    this.searchString = '';
  }
}
