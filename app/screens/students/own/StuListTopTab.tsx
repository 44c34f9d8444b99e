import { OwnStudentsTabsStore } from '../../../crm/students/OwnStudentsStore';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { ListTabs } from '../../../navigation/ListTabs';
import { navigate } from '../../../navigation/NavigationService';
import { StuSignedType } from '../../../services/students/StudentRecord';
import { Item } from '../../../ui/views/AppHeaderButtons';
import { MyStuList } from './MyStuList';
import { MyStuListStore } from './MyStuListStore';

const { unContract, contract, graduate } = StuSignedType;
const SIGNED = 1;

const statistics = <Item title="学员统计" iconName="tongji" iconSize={22} onPress={() => navigate('StuStatisticsTopTab')} />;

/** The students whom the user looks after or teaches. It opens on those who have signed. */
export class StuListTopTab extends BaseScreen {
  store = new OwnStudentsTabsStore(
    [unContract, contract, graduate].map((type) => new MyStuListStore(type)),
    SIGNED,
  );

  render() {
    const { lists } = this.store;
    return (
      <ListTabs store={this.store} button={statistics}>
        <MyStuList tabLabel="未签约学员" store={lists[0]} />
        <MyStuList tabLabel="已签约学员" store={lists[1]} />
        <MyStuList tabLabel="结课学员" store={lists[2]} />
      </ListTabs>
    );
  }
}
