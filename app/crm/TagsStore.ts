import { action, observable } from 'mobx';
import { isRefused } from '../services/http/refusal';
import type { TagKey } from '../services/parents/ParentApi';
import type { StudentTag, Tags } from '../services/students/StudentRecord';
import { isSameId } from '../services/utils/isSameId';
import { repeatChanges } from '../services/utils/repeatChanges';
import { attempt } from '../ui/loading/attempt';
import { RecordStore } from '../ui/loading/RecordStore';

/** The entries that only the second list has. */
const arrayMinus = <Item>(first: Item[], second: Item[], equal: (a: Item, b: Item) => boolean) =>
  second.filter((item) => !first.some((other) => equal(other, item)));

const isSameTag = (a: StudentTag, b: StudentTag) => isSameId(a.id, b.id);
const isSameText = (a: string, b: string) => a === b;

/** The tags of a parent or a student. What is picked is saved at once, as a difference from what was loaded. */
export abstract class TagsStore extends RecordStore<Tags> {
  @observable.ref accessor stuTags: StudentTag[] = [];
  @observable.ref accessor remarkTags: string[] = [];
  /** The tags as the platform has them: as they were loaded, or saved since. */
  private oriStuTags: StudentTag[] = [];
  private oriRemarkTags: string[] = [];

  constructor(protected readonly id: string) {
    super('获取标签...', () => this.getTags());
  }

  protected abstract getTags(): Promise<Tags>;
  protected abstract saveTags(removed: TagKey[], added: StudentTag[]): Promise<unknown>;
  /** `tags` is the whole new list. */
  protected abstract saveRemarkTags(removed: string[], added: string[], tags: string[]): Promise<unknown>;

  /**
   * Drops a load that is still under way. Its reply may hold tags that colleagues have just added, and the picker,
   * which does not show them, would delete them.
   */
  startPicking = () => void this.begin();

  @action.bound setStuTags(tags: StudentTag[]) {
    this.stuTags = tags;
  }

  @action.bound setRemarkTags(tags: string[]) {
    this.remarkTags = tags;
  }

  editStuTags(tags: StudentTag[]) {
    this.setStuTags(tags);
    const removed = arrayMinus(tags, this.oriStuTags, isSameTag).map(({ id, parentTagId }) => ({ id, parentTagId }));
    const added = arrayMinus(this.oriStuTags, tags, isSameTag).map(({ id, parentTagId, name, style }) => ({
      id,
      parentTagId,
      name,
      style,
    }));
    return this.save(async () => {
      await this.saveTags(removed, added);
      this.oriStuTags = tags;
    });
  }

  editRemarkTags(tags: string[]) {
    this.setRemarkTags(tags);
    const removed = arrayMinus(tags, this.oriRemarkTags, isSameText);
    const added = arrayMinus(this.oriRemarkTags, tags, isSameText);
    return this.save(async () => {
      const { remarkTags } = await this.getTags();
      await this.saveRemarkTags(removed, added, [...new Set(repeatChanges(this.oriRemarkTags, tags, remarkTags ?? []))]);
      this.oriRemarkTags = tags;
    });
  }

  /** What was picked stays for another try, unless the platform has refused it: then the person does not have these tags. */
  private async save(request: () => Promise<unknown>) {
    let isAnswered = true;
    await attempt('', () =>
      request().catch((error) => {
        isAnswered = isRefused(error);
        throw error;
      }),
    );
    if (isAnswered) await this.load();
  }

  @action protected override setData(loaded: Partial<Tags>) {
    super.setData(loaded);
    this.stuTags = this.oriStuTags = loaded.tags ?? [];
    this.remarkTags = this.oriRemarkTags = loaded.remarkTags ?? [];
  }
}
