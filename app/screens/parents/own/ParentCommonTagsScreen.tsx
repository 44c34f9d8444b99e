import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { TagFields } from '../../../ui/filter/TagFields';
import { TagsView } from '../../../ui/filter/TagsView';
import { TimeView } from '../../../ui/filter/TimeView';
import { type ParentFilterParams, ParentFilterStore } from './ParentFilterStore';

/** Who looks after a parent. */
const relations = { meOwner: '我负责的', meShare: '我共享的', shareMe: '共享给我的' };

const actions = {
  call: '拨打电话',
  addFollow: '+跟进记录',
  addVisit: '+预约到访',
  modifyVisit: '改约',
  confirmVisit: '确认到访',
  consultation: '+咨询记录',
  paid: '签约成功',
};

const optionsOf = (names: Record<string, string>) => Object.entries(names).map(([id, name]) => ({ id, name }));

/** The filter of the parent list. */
@observer
export class ParentCommonTagsScreen extends BaseScreen<ParentFilterParams> {
  store = new ParentFilterStore(this.params);
  private relations = optionsOf(relations);
  private actions = optionsOf(actions);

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
