import { InfoLibApi } from '../../../services/parents/InfoLibApi';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { logTagFailure, TagChoice } from '../../../ui/filter/TagChoice';
import { LazyRequest } from '../../../ui/loading/attempt';
import type { InfoLibFilter } from './InfoPubListStore';

export interface InfoLibFilterParams {
  filterParam?: InfoLibFilter;
  callBack: (filter: InfoLibFilter) => void;
}

export class InfoLibFilterStore extends FilterStore<InfoLibFilter> {
  override readonly choice: TagChoice;

  constructor({ filterParam, callBack }: InfoLibFilterParams) {
    super(filterParam, callBack);
    const { signs: tags, noTags, noAll } = this.values;
    this.choice = new TagChoice({ tags, noTags, noAll });
  }

  initData = () => LazyRequest(() => InfoLibApi.getParentTags(true).then(this.choice.setTagsData, logTagFailure), '加载中...');

  override confirm() {
    const { tags: signs, ...without } = this.choice.result;
    this.change({ signs, ...without });
    return super.confirm();
  }
}
