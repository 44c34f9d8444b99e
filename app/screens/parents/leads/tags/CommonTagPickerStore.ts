import { TagOwner } from '../../../../services/contacts/personKinds';
import { InfoLibApi } from '../../../../services/parents/InfoLibApi';
import { isSameId } from '../../../../services/utils/isSameId';
import { byGroup, logTagFailure, type SelectedTag, TagChoice, type TagSelectionMap } from '../../../../ui/filter/TagChoice';
import { LazyRequest } from '../../../../ui/loading/attempt';

export interface CommonTagsParams {
  selectedTags?: TagSelectionMap | Pick<SelectedTag, 'id' | 'parentTagId'>[];
  /** Whether the tags are those of a parent, as by default, or of a student. */
  tagType?: TagOwner;
  callBack?: (picked: TagSelectionMap) => void;
}

/** Tags for one person, of the groups that can still be chosen. */
export class CommonTagPickerStore {
  readonly choice: TagChoice;

  constructor(private readonly params: CommonTagsParams) {
    this.choice = new TagChoice({ tags: params.selectedTags });
  }

  initData = () =>
    LazyRequest(async () => {
      const { tagType = TagOwner.parent } = this.params;
      this.choice.setTagsData(
        await (tagType === TagOwner.parent ? InfoLibApi.getParentTags() : InfoLibApi.getStuTags()).catch(logTagFailure),
      );
    }, '加载中...');

  reset = () => this.choice.clearSelection();

  /** Tags of groups that are not offered any more. The user can't see them here, so they are kept. */
  private get notOffered() {
    const { selectedTags = [] } = this.params;
    const before = Object.values(selectedTags).flat() as SelectedTag[];
    return byGroup(before.filter(({ parentTagId }) => !this.choice.tagsData.some(({ id }) => isSameId(id, parentTagId))));
  }

  /** If the groups did not load, nothing could be chosen. Confirming that empty choice would delete all tags. */
  confirm = () => {
    if (this.choice.isLoaded) this.params.callBack?.({ ...this.notOffered, ...this.choice.resultMap });
    return true;
  };
}
