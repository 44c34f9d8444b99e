import { observer } from 'mobx-react';
import { OwnStudentsStore, OwnStudentsTabsStore } from '../../../crm/students/OwnStudentsStore';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { StuSignedType } from '../../../services/students/StudentRecord';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { AppHeaderButtons } from '../../../ui/views/AppHeaderButtons';
import { OrderStuList } from './OrderStuList';

const { unContract, contract, graduate } = StuSignedType;

/** A new order begins with its student. */
@observer
export class AddOrderTopTab extends BaseScreen {
  store = new OwnStudentsTabsStore([unContract, contract, graduate].map((type) => new OwnStudentsStore(type)));

  renderButtons = () => (
    <AppHeaderButtons>
      <FilterButton isActive={() => this.store.shown.hasFilters} onPress={this.store.openFilter} />
    </AppHeaderButtons>
  );

  render() {
    const { lists, setCurTypeIndex } = this.store;
    return (
      <>
        <Header headerRight={this.renderButtons} />
        <SwipeTabs onChangeTab={setCurTypeIndex}>
          <OrderStuList tabLabel="未签约学员" store={lists[0]} />
          <OrderStuList tabLabel="已签约学员" store={lists[1]} />
          <OrderStuList tabLabel="结课学员" store={lists[2]} />
        </SwipeTabs>
      </>
    );
  }
}
