import { isRefused } from './refusal';

/**
 * Something that must not be made twice, such as an order or a request for leave. When the reply gets lost, on a slow link or with the
 * phone put away, it is looked for among what there is before it can be sent again.
 */
export class SentOnce<Made extends { id: string }, Result> {
  private before?: Set<string>;
  private isUnknown = false;

  constructor(
    private readonly list: () => Promise<Made[]>,
    /** What the reply would have told. */
    private readonly restore: (made: Made[]) => Result,
  ) {}

  async send(submit: () => Promise<Result>): Promise<Result> {
    const earlier = await this.lost();
    if (earlier) return this.restore(earlier);
    this.before = new Set((await this.list()).map(({ id }) => id));
    this.isUnknown = false;
    try {
      return await submit();
    } catch (error) {
      this.isUnknown = !isRefused(error);
      const made = await this.lost();
      if (made) return this.restore(made);
      throw error;
    }
  }

  /** What a submission without a reply has made, if anything: it may still be on its way. Rejects as long as nobody can tell. */
  private async lost() {
    if (!this.isUnknown) return undefined;
    const made = (await this.list()).filter(({ id }) => !this.before!.has(id));
    return made.length ? made : undefined;
  }
}
