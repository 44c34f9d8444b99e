import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { parentSorts } from '../../../services/parents/leadConstants';
import { DropChoiceMenu } from '../../../ui/filter/DropChoiceMenu';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { PillTabBar } from '../../../ui/tabs/PillTabBar';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { ParentListView } from './ParentListView';
import { ParentTopTabStore } from './ParentTopTabStore';

const sortNames = parentSorts.map(({ label }) => label);

/** The parents whom the user looks after. */
@observer
export class ParentTopTab extends BaseScreen {
  store = new ParentTopTabStore();

  componentDidMount() {
    const { store } = this;
    const headerRight = () => (
      <AppHeaderButtons>
        <Item title="排序" iconName="Groupfuzhi" onPress={() => store.setShowDropMenuFlag(true)} />
        <FilterButton isActive={() => store.shown.hasFilters} onPress={store.openFilter} />
      </AppHeaderButtons>
    );
    this.props.navigation.setOptions({ headerRight });
  }

  render() {
    const { lists, shown, showDropMenuFlag, setShowDropMenuFlag, setCurTypeIndex } = this.store;
    return (
      <>
        <SwipeTabs
          renderTabBar={(pages) => <PillTabBar {...pages} leftIcon="weiqianyue" rightIcon="yiqianyue" />}
          onChangeTab={setCurTypeIndex}
        >
          <ParentListView tabLabel="未签约" store={lists[0]} />
          <ParentListView tabLabel="已签约" store={lists[1]} />
        </SwipeTabs>
        <DropChoiceMenu
          visible={showDropMenuFlag}
          data={sortNames}
          selectedIndex={shown.sortIndex}
          onChoose={shown.setSortIndex}
          onClose={() => setShowDropMenuFlag(false)}
        />
      </>
    );
  }
}
