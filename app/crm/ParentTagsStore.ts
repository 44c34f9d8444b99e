import { action, observable } from 'mobx';
import { ParentApi } from '../services/crm/ParentApi';
import type { StudentTag } from '../services/crm/StudentRecord';
import { newestOnly } from '../services/newestOnly';
import { attempt } from '../ui/attempt';

/** What the second list has and the first has not. */
const arrayMinus = <Item>(first: Item[], second: Item[], equal: (a: Item, b: Item) => boolean) =>
  second.filter((item) => !first.some((other) => equal(other, item)));

const isSameTag = (a: StudentTag, b: StudentTag) => a.id === b.id;
const isSameText = (a: string, b: string) => a === b;

/** A parent's tags. What is picked is saved at once, as a difference from what was loaded. */
export class ParentTagsStore {
  @observable.ref accessor stuTags: StudentTag[] = [];
  @observable.ref accessor remarkTags: string[] = [];
  /** Saving replaces the remark tags as a whole: unknown ones would be lost. */
  @observable accessor isLoaded = false;
  private oriStuTags: StudentTag[] = [];
  private oriRemarkTags: string[] = [];
  private readonly begin = newestOnly();

  constructor(private readonly id: string) {}

  fetchTags = () => {
    const isNewest = this.begin();
    return attempt('获取标签...', async () => {
      const { tags, remarkTags } = await ParentApi.getParentTags(this.id);
      if (isNewest()) this.setLoaded(tags, remarkTags);
    });
  };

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
    return this.save(() => ParentApi.editParentTags(this.id, removed, added));
  }

  editRemarkTags(tags: string[]) {
    this.setRemarkTags(tags);
    const removed = arrayMinus(tags, this.oriRemarkTags, isSameText);
    const added = arrayMinus(this.oriRemarkTags, tags, isSameText);
    return this.save(() => ParentApi.editRemarkTags(this.id, removed, added, tags));
  }

  private async save(request: () => Promise<unknown>) {
    if (await attempt('', request)) await this.fetchTags();
  }

  @action private setLoaded(tags: StudentTag[] = [], remarkTags: string[] = []) {
    this.stuTags = this.oriStuTags = tags;
    this.remarkTags = this.oriRemarkTags = remarkTags;
    this.isLoaded = true;
  }
}
