import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { TagsView } from '../../../ui/filter/TagsView';
import { TimeView } from '../../../ui/filter/TimeView';
import { optionsOf } from './optionsOf';
import type { VisitFilter } from './ParentVisitListStore';

interface VisitFilterParams extends VisitFilter {
  callBack: (filter: VisitFilter) => void;
}

@observer
export class ParentVisitFilterScreen extends BaseScreen<VisitFilterParams> {
  receptionTypes = optionsOf('我接待的', '同事接待');
  sorts = optionsOf('到访时间倒序', '到访时间正序', '预约时间倒序', '预约时间正序');
  store = new FilterStore<VisitFilter>(
    {
      startTime: this.params.startTime,
      endTime: this.params.endTime,
      receptionType: this.params.receptionType,
      sort: this.params.sort,
    },
    this.params.callBack,
  );

  render() {
    const { store } = this;
    return (
      <FilterPage store={store}>
        <TagsView tagTitle="到访类型" tagData={this.receptionTypes} {...store.one('receptionType')} />
        <TimeView timeText="到访起止时间" {...store.days('startTime', 'endTime')} />
        <TagsView tagTitle="排序规则" tagData={this.sorts} tagType="two" {...store.one('sort')} last />
      </FilterPage>
    );
  }
}
