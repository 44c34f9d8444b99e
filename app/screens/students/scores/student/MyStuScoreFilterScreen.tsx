import { observer } from 'mobx-react';
import { SubjectsStore } from '../../../../crm/SubjectsStore';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { FilterPage } from '../../../../ui/filter/FilterPage';
import { FilterStore } from '../../../../ui/filter/FilterStore';
import { TagsView } from '../../../../ui/filter/TagsView';
import { TimeView } from '../../../../ui/filter/TimeView';
import type { StudentScoreFilter } from './api';

interface StudentScoreFilterParams {
  filterParams: StudentScoreFilter;
  /** The chart's filter offers no subjects, because they stand above the chart. */
  type: '列表' | '图表';
  callback: (filter: StudentScoreFilter) => void;
}

@observer
export class MyStuScoreFilterScreen extends BaseScreen<StudentScoreFilterParams> {
  store = new FilterStore(this.params.filterParams, this.params.callback);
  subjects = new SubjectsStore('加载中');
  isOfList = this.params.type === '列表';

  render() {
    const { store, subjects, isOfList } = this;
    return (
      <FilterPage store={store} load={isOfList ? subjects.load : undefined}>
        <TimeView timeText="测试时间" {...store.days('startDate', 'endDate')} last={!isOfList} />
        {isOfList && <TagsView tagTitle="科目" tagData={subjects.tags} {...store.many('subjects')} last />}
      </FilterPage>
    );
  }
}
