import { isAxiosError } from 'axios';

/** The platform has answered, and said no. Of anything else nobody knows whether it was taken. */
const isRefused = (error: unknown) => isAxiosError(error) && error.response?.status === 400;

/**
 * Something that must not be made twice, such as a refund. When the reply gets lost, on a slow link or with the phone put away, it
 * is looked for among what there is before it can be sent again.
 */
export class SentOnce<Made extends { id: string }> {
  private before?: Set<string>;
  private isUnknown = false;

  constructor(private readonly list: () => Promise<Made[]>) {}

  /** What a submission without a reply has made, if anything. Rejects as long as that cannot be found out. */
  async lost() {
    if (!this.isUnknown) return undefined;
    const made = (await this.list()).find(({ id }) => !this.before!.has(id));
    if (made) this.isUnknown = false;
    return made;
  }

  /** Resolves with the id of what was made. */
  async send(submit: () => Promise<string | void>) {
    const earlier = await this.lost();
    if (earlier) return earlier.id;
    this.before = new Set((await this.list()).map(({ id }) => id));
    try {
      const id = await submit();
      this.isUnknown = false;
      return id;
    } catch (error) {
      this.isUnknown = !isRefused(error);
      const made = await this.lost();
      if (made) return made.id;
      throw error;
    }
  }
}
