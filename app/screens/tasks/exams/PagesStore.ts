import { action, observable } from 'mobx';

/** A tap so soon after a page was turned was not meant for what the new page shows. */
const DOUBLE_TAP = 400;

/** Questions side by side, one in view. */
export class PagesStore<Question> {
  @observable.ref accessor questions: Question[];
  /** Counts from 1. */
  @observable accessor currentPage = 1;
  private turnedAt = 0;

  constructor(questions: Question[] = []) {
    this.questions = questions;
  }

  get total() {
    return this.questions.length;
  }

  get hasJustTurned() {
    return Date.now() - this.turnedAt < DOUBLE_TAP;
  }

  @action.bound setPage(page: number) {
    if (page === this.currentPage) return;
    this.currentPage = page;
    this.turnedAt = Date.now();
  }

  /** Counts from 0. Behind the last question there is none. */
  jumpQuestion = (index: number) => {
    if (index < this.total) this.setPage(index + 1);
  };
}
