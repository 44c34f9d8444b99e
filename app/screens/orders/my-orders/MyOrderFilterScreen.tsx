import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { TagsView } from '../../../ui/filter/TagsView';
import { TimeView } from '../../../ui/filter/TimeView';
import { type MyOrderFilterParams, MyOrderFilterStore } from './MyOrderFilterStore';

@observer
export class MyOrderFilterScreen extends BaseScreen<MyOrderFilterParams> {
  store = new MyOrderFilterStore(this.params);

  render() {
    const { store } = this;
    return (
      <FilterPage store={store} load={store.fetchData}>
        <TagsView tagTitle="我的职责" tagData={store.myDutySelect} {...store.many('duties')} />
        <TagsView tagTitle="年级" tagData={store.gradeData} {...store.many('selectedGrades')} />
        <TimeView timeText="订单添加起止时间" {...store.days('startDate', 'endDate')} last />
      </FilterPage>
    );
  }
}
