import { action, observable } from 'mobx';
import { InfoLibApi } from '../../services/InfoLibApi';
import { attempt } from '../../ui/attempt';
import { TagChoice } from '../../ui/filter/TagChoice';
import type { InfoLibFilter } from './InfoPubListStore';

export interface InfoLibFilterParams {
  filterParam?: InfoLibFilter;
  callBack: (filter: InfoLibFilter) => void;
  /** Whose tags are offered: those of parents (1), unless it says otherwise. */
  tagType?: number;
  /** Also groups that hold one tag at most take several. */
  looseSelection?: boolean;
}

const PARENTS = 1;

export class InfoLibFilterStore {
  readonly choice: TagChoice;
  @observable accessor signedStatus: InfoLibFilter['signedStatus'];

  constructor(private readonly params: InfoLibFilterParams) {
    const { signs: tags, noTags, noAll, signedStatus } = params.filterParam ?? {};
    this.choice = new TagChoice({ tags, noTags, noAll }, params.looseSelection);
    this.signedStatus = signedStatus;
  }

  initData = () =>
    attempt('加载中...', async () => {
      const ofParents = (this.params.tagType || PARENTS) === PARENTS;
      this.choice.setTagsData(await (ofParents ? InfoLibApi.getParentTags(true) : InfoLibApi.getStuTags(true)));
    });

  @action.bound setSignedStatus(status: InfoLibFilter['signedStatus']) {
    this.signedStatus = status;
  }

  reset = () => {
    this.setSignedStatus(undefined);
    this.choice.clearSelection();
  };

  confirm = () => {
    const { tags: signs, noTags, noAll } = this.choice.result;
    this.params.callBack({ signs, signedStatus: this.signedStatus, noTags, noAll });
    return true;
  };
}
