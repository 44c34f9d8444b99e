import { action, computed, observable } from 'mobx';
import type { TagGroup } from '../../services/parents/InfoLibApi';
import type { StudentTag } from '../../services/students/StudentRecord';
import { isSameId } from '../../services/utils/isSameId';
import { tagColors } from './tagColors';

/** A picked tag, with the colours of its group. */
export interface SelectedTag extends StudentTag {
  color: string;
  backgroundColor: string;
}

/** Picked tags by the id of their group. A group without any is not in it. */
export type TagSelectionMap = Record<string, SelectedTag[]>;

/** As list endpoints take them. */
export const idsByGroup = (tags: TagSelectionMap = {}) =>
  Object.fromEntries(Object.entries(tags).map(([group, picked]) => [group, picked.map(({ id }) => id)]));

export interface PickedTagGroup extends TagGroup {
  tags: { id: string; name: string; checked: boolean }[];
}

/** What a list is filtered by. */
export interface TagFilter {
  tags: TagSelectionMap;
  /** The ids of groups that were marked as "无标签": the list shows only people without any tag of them. */
  noTags: string[];
  /** All groups were marked at once, with "全部". */
  noAll: boolean;
}

interface ChoiceAtFirst extends Partial<Omit<TagFilter, 'tags'>> {
  tags?: TagSelectionMap | { id: string; parentTagId: string }[];
}

const ALL = 'all';

/** Logs the failure; the client has already told the user. */
export function logTagFailure(error: unknown): never {
  console.log('标签信息加载失败', error);
  throw error;
}

export function byGroup(tags: SelectedTag[]) {
  const map: TagSelectionMap = {};
  for (const tag of tags) (map[tag.parentTagId] ??= []).push(tag);
  return map;
}

/**
 * The tags that were picked from the institution's groups, and the groups marked as "无标签". A group cannot be both. Before `setTagsData` it
 * only keeps the choice that it was created with.
 */
export class TagChoice {
  @observable.ref accessor tagsData: PickedTagGroup[] = [];
  /** Whether each group is unfolded. */
  @observable.ref accessor foldStatus: boolean[] = [];
  @observable.ref accessor emptyGroupValue: string[];
  isLoaded = false;
  private atFirst: TagFilter;

  constructor(
    { tags = {}, noTags = [], noAll = false }: ChoiceAtFirst = {},
    /** Several tags can be picked even in groups that allow only one. */
    private readonly looseSelection = false,
  ) {
    this.atFirst = { tags: Array.isArray(tags) ? byGroup(tags as SelectedTag[]) : tags, noTags, noAll };
    this.emptyGroupValue = noAll ? [ALL] : noTags;
  }

  /** The options of "无标签". */
  @computed get emptyGroupArr() {
    const groups = this.tagsData.map(({ id, name }) => ({ id, name }));
    return groups.length ? [{ id: ALL, name: '全部' }, ...groups] : [];
  }

  /** In the order of the groups and of their tags. */
  @computed get picked(): SelectedTag[] {
    return this.tagsData.flatMap(({ id: parentTagId, style, tags }) =>
      tags.filter(({ checked }) => checked).map(({ id, name }) => ({ id, name, parentTagId, style, ...tagColors(style) })),
    );
  }

  @computed get resultMap() {
    return byGroup(this.picked);
  }

  get result(): TagFilter {
    if (!this.isLoaded) return this.atFirst;
    const noAll = this.emptyGroupValue.includes(ALL);
    return { tags: this.resultMap, noTags: noAll ? this.tagsData.map(({ id }) => id) : this.emptyGroupValue, noAll };
  }

  @action.bound setTagsData(groups: TagGroup[]) {
    const picked = new Set(Object.values(this.result.tags).flatMap((tags) => tags.map(({ id }) => String(id))));
    this.tagsData = groups.map((group) => ({
      ...group,
      tags: (group.tags ?? []).map((tag) => ({ ...tag, checked: picked.has(String(tag.id)) })),
    }));
    this.foldStatus = groups.map(() => false);
    this.emptyGroupValue = this.emptyGroupValue.filter((marked) => this.emptyGroupArr.some(({ id }) => isSameId(id, marked)));
    this.isLoaded = true;
  }

  @action.bound updateFoldStatus(groupIndex: number) {
    this.foldStatus = this.foldStatus.map((isOpen, index) => (index === groupIndex ? !isOpen : isOpen));
  }

  @action.bound updateSelectStatus(groupIndex: number, tagIndex: number) {
    const { id, isMultiple } = this.tagsData[groupIndex];
    if (this.emptyGroupValue.some((marked) => isSameId(marked, id) || marked === ALL)) return;
    const keepsOthers = isMultiple || this.looseSelection;
    this.changeTags((checked, group, tag) => {
      if (group !== groupIndex) return checked;
      return tag === tagIndex ? !checked : checked && keepsOthers;
    });
  }

  /** Called with the groups that are marked after a tap. A group with picked tags cannot be marked, nor "全部" while any tag is picked. */
  @action.bound emptyGroupItemTaped(marked: { id: string }[], tapped: string) {
    const ids = marked.map(({ id }) => id);
    const isRefused = tapped === ALL ? Object.keys(this.resultMap).length > 0 : tapped in this.resultMap;
    this.emptyGroupValue = ids.filter((id) => (isRefused ? id !== tapped : (id === ALL) === (tapped === ALL)));
  }

  @action.bound clearSelection() {
    this.atFirst = { tags: {}, noTags: [], noAll: false };
    this.changeTags(() => false);
    this.emptyGroupValue = [];
  }

  private changeTags(change: (checked: boolean, groupIndex: number, tagIndex: number) => boolean) {
    this.tagsData = this.tagsData.map((group, groupIndex) => ({
      ...group,
      tags: group.tags?.map((tag, tagIndex) => ({ ...tag, checked: change(tag.checked, groupIndex, tagIndex) })),
    }));
  }
}
