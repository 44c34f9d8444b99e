import { notice } from '../notices/notice';
import { isRefused, ResponseErrorCode, ToldAlready, unlessRefused } from './refusal';

interface Kind<Thing, Made, Reply> {
  submit: (thing: Thing) => Promise<Reply>;
  /** Lists what there is of its kind, at least the newest. This is where a lost thing is looked for. */
  list: (thing: Thing) => Promise<Made[]>;
  /** Whether a record is this thing: compares who sent it, and all that matters of it, with `says`. */
  isSame: (made: Made, thing: Thing) => boolean | Promise<boolean>;
  /** Corrects the record of what was sent first. Leave it out, or return nothing, where the platform cannot do that. */
  change?: (made: Made, thing: Thing, first: Thing) => Promise<unknown> | undefined;
  /** Makes the lost reply out of the records, for callers that read it. */
  restore?: (made: Made[]) => Reply;
}

interface Try<Thing, Made> {
  thing: Thing;
  /** What its record says: the thing as JSON, or undefined while nobody knows whether a correction arrived. */
  text?: string;
  /** The records that were there before. */
  before: Set<string>;
  made: Made[];
  /** The user has no right to see whether it arrived. */
  isHidden?: boolean;
}

const keyOf = (record: { id?: unknown }) => String(record.id ?? JSON.stringify(record));

/**
 * Sends what must not be made twice, such as an order or a request for leave. When the reply gets lost, on a slow link or with the
 * phone put away, the next try first looks for what the lost one may have made.
 */
export class SentOnce<Thing, Made extends object, Reply = unknown> {
  private lost?: Try<Thing, Made>;

  constructor(private readonly kind: Kind<Thing, Made, Reply>) {}

  /** If the thing was corrected after a lost reply, and its record cannot be, `openFirst` shows what was sent first. */
  async send(thing: Thing, openFirst?: (made: Made, first: Thing) => void): Promise<Reply> {
    if (await this.isMade(thing, openFirst)) return this.finish();
    if (this.lost?.isHidden) this.leaveToUser();
    const before = new Set((await this.look(thing)).map(keyOf));
    try {
      const reply = await this.kind.submit(thing);
      this.lost = undefined;
      return reply;
    } catch (error) {
      if (!isRefused(error)) this.lost = { thing, text: JSON.stringify(thing), before, made: [] };
      if (await this.isMade(thing, openFirst)) return this.finish();
      throw error;
    }
  }

  /** Nobody knows whether the last try was taken. */
  get isInDoubt() {
    return !!this.lost;
  }

  /** A user may be allowed to send something, but not to list what there is. */
  private async look(thing: Thing) {
    try {
      return await this.kind.list(thing);
    } catch (error) {
      if (!isRefused(error)) throw error;
      if (this.lost) this.lost.isHidden = error.response.data?.code === ResponseErrorCode.SUB_ADMIN_AUTH;
      return [];
    }
  }

  /** Only somebody who can see the records knows whether it has to be sent again. The next try sends it. */
  private leaveToUser(): never {
    this.lost = undefined;
    notice.text('上次提交没有收到答复，可能已经成功，请确认后再提交', 3);
    throw new ToldAlready();
  }

  /** Rejects as long as nobody can tell. */
  private async isMade(thing: Thing, openFirst?: (made: Made, first: Thing) => void) {
    const { lost, kind } = this;
    if (!lost) return false;
    if (!lost.made.length) lost.made = await this.find(lost);
    const [made] = lost.made;
    if (!made) return false;
    if (lost.text === JSON.stringify(thing)) return true;
    const changing = kind.change?.(made, thing, lost.thing);
    if (changing) {
      lost.text = undefined;
      await changing;
      return true;
    }
    this.lost = undefined;
    notice.text('上次提交的内容已生效，这次的修改没有提交');
    openFirst?.(made, lost.thing);
    throw new ToldAlready();
  }

  private async find({ thing, before }: Try<Thing, Made>) {
    const found: Made[] = [];
    for (const made of await this.look(thing))
      if (!before.has(keyOf(made)) && (await unlessRefused(this.kind.isSame(made, thing), false))) found.push(made);
    return found;
  }

  private finish() {
    const { made } = this.lost!;
    this.lost = undefined;
    return this.kind.restore?.(made) as Reply;
  }
}
