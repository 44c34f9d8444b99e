import { InfoLibApi } from '../../../services/parents/InfoLibApi';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { logTagFailure, TagChoice } from '../../../ui/filter/TagChoice';
import { LazyRequest } from '../../../ui/loading/attempt';
import type { InfoLibFilter } from './InfoPubListStore';

export interface InfoLibFilterParams {
  filterParam?: InfoLibFilter;
  callBack: (filter: InfoLibFilter) => void;
  /** Whose tags are offered: those of parents (1), unless it says otherwise. */
  tagType?: number;
  /** Allows several tags even in groups where a person can have only one. */
  looseSelection?: boolean;
}

const PARENTS = 1;

export class InfoLibFilterStore extends FilterStore<InfoLibFilter> {
  override readonly choice: TagChoice;
  private readonly tagType: number;

  constructor({ filterParam, callBack, tagType, looseSelection }: InfoLibFilterParams) {
    super(filterParam, callBack);
    const { signs: tags, noTags, noAll } = this.values;
    this.choice = new TagChoice({ tags, noTags, noAll }, looseSelection);
    this.tagType = tagType || PARENTS;
  }

  initData = () =>
    LazyRequest(async () => {
      this.choice.setTagsData(
        await (this.tagType === PARENTS ? InfoLibApi.getParentTags(true) : InfoLibApi.getStuTags(true)).catch(logTagFailure),
      );
    }, '加载中...');

  override confirm() {
    const { tags: signs, ...without } = this.choice.result;
    this.change({ signs, ...without });
    return super.confirm();
  }
}
