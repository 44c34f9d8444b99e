import { BaseScreen } from '../../../../navigation/BaseScreen';
import { ListTabs } from '../../../../navigation/ListTabs';
import { navigate } from '../../../../navigation/NavigationService';
import { ListTabsStore } from '../../../../ui/paging';
import { PillTabBar } from '../../../../ui/tabs/PillTabBar';
import { StuScoreChartStore } from './StuScoreChartStore';
import { StuScoreChartTab } from './StuScoreChartTab';
import { StuScoreListStore } from './StuScoreListStore';
import { StuScoreListTab } from './StuScoreListTab';

const tabs = ['列表', '图表'] as const;

class StudentScoresStore extends ListTabsStore<StuScoreListStore | StuScoreChartStore> {
  constructor(
    readonly list: StuScoreListStore,
    readonly chart: StuScoreChartStore,
  ) {
    super([list, chart]);
  }

  openFilter = () => {
    const { params: filterParams, setFilter: callback } = this.shown;
    navigate('MyStuScoreFilterScreen', { filterParams, type: tabs[this.curTypeIndex], callback });
  };
}

/** All scores of one student. */
export class MyStuScoreListScreen extends BaseScreen<{ id: string; name: string; sn: string }> {
  store = new StudentScoresStore(new StuScoreListStore(this.params.id), new StuScoreChartStore(this.params.id));

  render() {
    const { id, name, sn } = this.params;
    const { list, chart } = this.store;
    return (
      <ListTabs isEager store={this.store} title={`${name}的成绩`} renderTabBar={(pages) => <PillTabBar {...pages} />}>
        <StuScoreListTab tabLabel={tabs[0]} store={list} student={{ id, name, sn }} />
        <StuScoreChartTab tabLabel={tabs[1]} store={chart} />
      </ListTabs>
    );
  }
}
