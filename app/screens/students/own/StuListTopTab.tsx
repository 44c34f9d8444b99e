import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { MyStuList } from './MyStuList';
import { StuListTopTabStore } from './StuListTopTabStore';

/** The students whom the user looks after or teaches. */
@observer
export class StuListTopTab extends BaseScreen {
  store = new StuListTopTabStore();

  renderButtons = () => (
    <AppHeaderButtons>
      <Item title="学员统计" iconName="tongji" iconSize={22} onPress={() => navigate('StuStatisticsTopTab')} />
      <FilterButton isActive={() => this.store.shown.hasFilters} onPress={this.store.openFilter} />
    </AppHeaderButtons>
  );

  render() {
    const { lists, curTypeIndex, setCurTypeIndex } = this.store;
    return (
      <>
        <Header headerRight={this.renderButtons} />
        <SwipeTabs initialPage={curTypeIndex} onChangeTab={setCurTypeIndex}>
          <MyStuList tabLabel="未签约学员" store={lists[0]} />
          <MyStuList tabLabel="已签约学员" store={lists[1]} />
          <MyStuList tabLabel="结课学员" store={lists[2]} />
        </SwipeTabs>
      </>
    );
  }
}
