import { observer } from 'mobx-react';
import { SubjectsStore } from '../../../crm/SubjectsStore';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { TagsView } from '../../../ui/filter/TagsView';
import { TimeView } from '../../../ui/filter/TimeView';
import type { ScoreFilter } from './ScoreListStore';
import { scoreSources } from './ScoreRecord';

interface ScoreFilterParams {
  filterParams?: ScoreFilter;
  callBack: (filter: ScoreFilter) => void;
}

@observer
export class ScoreFilterScreen extends BaseScreen<ScoreFilterParams> {
  store = new FilterStore<ScoreFilter>(this.params.filterParams, this.params.callBack, { subjects: [] });
  subjects = new SubjectsStore('加载科目中...');
  adders = [
    { id: 1, name: '我添加的' },
    { id: 2, name: '其他人添加的' },
  ];
  sources = scoreSources.map((source) => ({ ...source }));

  render() {
    const { store, subjects, adders, sources } = this;
    return (
      <FilterPage store={store} load={subjects.load}>
        <TagsView tagType="two" tagTitle="添加来源" tagData={adders} {...store.one('adderType')} />
        <TagsView tagTitle="科目" tagData={subjects.tags} {...store.many('subjects')} />
        <TagsView tagTitle="成绩来源" tagData={sources} {...store.one('scoreSourceIndex')} />
        <TimeView timeText="测试时间" {...store.days('startTime', 'endTime')} last />
      </FilterPage>
    );
  }
}
