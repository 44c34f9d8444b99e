import { action, observable } from 'mobx';
import { LazyRequest } from '../../ui/loading/attempt';

/**
 * What the platform answers for a date, a range or a department. Another question begins without an answer: figures never
 * stand under a date that they don't belong to.
 */
export class AskedStore<Question, Reply> {
  @observable.ref accessor question: Question;
  @observable.ref accessor data: Reply | undefined;
  /** Counts the questions, so that the page is drawn anew for each. */
  @observable accessor asked = 0;
  /** The question has no answer, and none is on its way. */
  @observable accessor hasFailed = false;
  private running?: { question: Question; end: Promise<unknown> };

  constructor(
    question: Question,
    private readonly fetch: (question: Question) => Promise<Reply>,
    private readonly loadingText = '加载中',
  ) {
    this.question = question;
  }

  @action.bound ask(question: Question) {
    this.question = question;
    this.data = undefined;
    this.asked += 1;
    void this.load();
  }

  load = () => {
    const { question } = this;
    if (this.running?.question !== question) {
      this.tellFailure(false);
      const end = LazyRequest(async () => this.take(question, await this.fetch(question)), this.loadingText).finally(() => {
        if (this.running !== running) return;
        this.running = undefined;
        this.tellFailure(!this.data);
      });
      const running = { question, end };
      this.running = running;
    }
    return this.running!.end;
  };

  @action private tellFailure(hasFailed: boolean) {
    this.hasFailed = hasFailed;
  }

  @action private take(question: Question, reply: Reply) {
    if (question === this.question) this.data = reply;
  }
}
