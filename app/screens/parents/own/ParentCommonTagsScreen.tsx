import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { TagFields } from '../../../ui/filter/TagFields';
import { TagsView } from '../../../ui/filter/TagsView';
import { TimeView } from '../../../ui/filter/TimeView';
import { followArr, sharedArr } from './parentFilter';
import { type ParentFilterParams, ParentFilterStore } from './ParentFilterStore';

const copies = <Option extends object>(options: Option[]) => options.map((option) => ({ ...option }));

/** The filter of the parent list. */
@observer
export class ParentCommonTagsScreen extends BaseScreen<ParentFilterParams> {
  store = new ParentFilterStore(this.params);
  private relations = copies(sharedArr);
  private actions = copies(followArr);

  render() {
    const { store } = this;
    return (
      <FilterPage store={store} load={store.load}>
        <TagsView tagTitle="共享关系" tagData={this.relations} {...store.one('sharer')} />
        <TagsView tagTitle="信息来源" tagData={store.infoSourceArr} {...store.many('infoFrom')} />
        {this.params.signStatus && <TimeView timeText="下单起止时间" {...store.days('signedTypeDateStart', 'signedTypeDateEnd')} />}
        <TimeView timeText="跟进起止时间" {...store.days('followDateStart', 'followDateEnd')} />
        <TagsView tagTitle="跟进动作" tagData={this.actions} {...store.many('followAction')} last />
        <TagFields choice={store.choice} />
      </FilterPage>
    );
  }
}
