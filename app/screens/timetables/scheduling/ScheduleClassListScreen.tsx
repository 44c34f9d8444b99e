import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import { notice } from '../../../services/notices/notice';
import { DropChoiceMenu } from '../../../ui/filter/DropChoiceMenu';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { CountLine, ListPage } from '../../../ui/paging';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import type { ClassGroupRecord } from './api';
import { CARD_HEIGHT, ClassGroupCard } from './ClassGroupCard';
import { ClassGroupListStore, groupOrders } from './ClassGroupListStore';

const openTimetable = (group: ClassGroupRecord) =>
  group.teachers?.length ? navigate('ScheduleClassScreen', { classData: group }) : notice.text('请先为班组关联教师!');

const renderRow = (group: ClassGroupRecord) => (
  <ClassGroupCard
    data={group}
    onStudentPress={() => navigate('ScheduleClassStuScreen', { classData: group })}
    onBottomPress={() => openTimetable(group)}
  />
);

/** The class groups whose lessons are planned. The list loads on every return, because lessons that were planned take hours. */
export class ScheduleClassListScreen extends BaseScreen {
  store = new ClassGroupListStore();

  openFilter = () => navigate('ScheduleClassFilterScreen', { filterParams: this.store.params, callBack: this.store.setFilter });

  renderButtons = () => (
    <AppHeaderButtons>
      <Item title="排序" iconName="Groupfuzhi" onPress={this.store.toggleMenu} />
      <FilterButton isActive={() => this.store.hasFilters} onPress={this.openFilter} />
    </AppHeaderButtons>
  );

  render() {
    const { store } = this;
    return (
      <>
        <Header headerRight={this.renderButtons} />
        <ListPage
          store={store}
          loadsOnFocus
          search={{ placeholder: '请输入班组名称/学员姓名/教师姓名' }}
          renderHead={() => <CountLine title="班组总数(组)：" count={store.total} />}
          rowHeight={CARD_HEIGHT}
          renderRow={renderRow}
          renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="暂时没有信息哦~" />}
        />
        <OrderMenu store={store} />
      </>
    );
  }
}

const OrderMenu = observer(({ store }: { store: ClassGroupListStore }) => (
  <DropChoiceMenu
    visible={store.showDropMenuFlag}
    data={groupOrders.map(({ label }) => label)}
    selectedIndex={store.orderIndex}
    onChoose={store.setOrder}
    onClose={store.closeMenu}
  />
));
