import { OwnStudentsStore, OwnStudentsTabsStore } from '../../../crm/students/OwnStudentsStore';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { ListTabs } from '../../../navigation/ListTabs';
import { StuSignedType } from '../../../services/students/StudentRecord';
import { OrderStuList } from './OrderStuList';

const { unContract, contract, graduate } = StuSignedType;

/** A new order begins with its student. */
export class AddOrderTopTab extends BaseScreen {
  store = new OwnStudentsTabsStore([unContract, contract, graduate].map((type) => new OwnStudentsStore(type)));

  render() {
    const { lists } = this.store;
    return (
      <ListTabs store={this.store}>
        <OrderStuList tabLabel="未签约学员" store={lists[0]} />
        <OrderStuList tabLabel="已签约学员" store={lists[1]} />
        <OrderStuList tabLabel="结课学员" store={lists[2]} />
      </ListTabs>
    );
  }
}
