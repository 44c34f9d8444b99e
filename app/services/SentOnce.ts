import { isRefused } from './refusal';

/**
 * Something that must not be made twice, such as an order or a request for leave. When the reply gets lost, on a slow link or with the
 * phone put away, it is looked for among what there is before it can be sent again.
 */
export class SentOnce<Made extends { id: string }, Result> {
  /** What there was before a submission of which nobody knows whether it was taken. */
  private before?: Set<string>;

  constructor(
    private readonly list: () => Promise<Made[]>,
    /** What the reply would have told. */
    private readonly restore: (made: Made[]) => Result,
  ) {}

  /** `isSame` tells whether something new is what is sent here. */
  async send(submit: () => Promise<Result>, isSame: (made: Made) => boolean = () => true): Promise<Result> {
    const earlier = await this.lost(isSame);
    if (earlier) return this.restore(earlier);
    const before = new Set((await this.list()).map(({ id }) => id));
    this.before = undefined;
    try {
      return await submit();
    } catch (error) {
      if (isRefused(error)) throw error;
      this.before = before;
      const made = await this.lost(isSame);
      if (made) return this.restore(made);
      throw error;
    }
  }

  /** What a submission without a reply has made, if anything: it may still be on its way. Rejects as long as nobody can tell. */
  private async lost(isSame: (made: Made) => boolean) {
    const { before } = this;
    if (!before) return undefined;
    const made = (await this.list()).filter((one) => !before.has(one.id) && isSame(one));
    if (!made.length) return undefined;
    this.before = undefined;
    return made;
  }
}

/** A `SentOnce` for each thing, such as a phone number. A single one would take whatever there is of the next number for new. */
export function sentOncePer<Thing, Made extends { id: string }, Result>(begin: (thing: Thing) => SentOnce<Made, Result>) {
  const begun = new Map<string, SentOnce<Made, Result>>();
  return (thing: Thing) => {
    const key = JSON.stringify(thing);
    const sending = begun.get(key) ?? begin(thing);
    begun.set(key, sending);
    return sending;
  };
}
