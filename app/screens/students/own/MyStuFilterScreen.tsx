import { observer } from 'mobx-react';
import type { MyStuFilterParams } from '../../../crm/students/MyStuFilterParam';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { StuSignedType } from '../../../services/students/StudentRecord';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { TagFields } from '../../../ui/filter/TagFields';
import { TagsView } from '../../../ui/filter/TagsView';
import { TimeView } from '../../../ui/filter/TimeView';
import { MyStuFilterStore } from './MyStuFilterStore';

const timeTexts: Partial<Record<StuSignedType, string>> = {
  [StuSignedType.contract]: '签约起止时间',
  [StuSignedType.graduate]: '结课起止时间',
};

/** The filter of a list of the user's own students. */
@observer
export class MyStuFilterScreen extends BaseScreen<MyStuFilterParams> {
  store = new MyStuFilterStore(this.params);

  render() {
    const { store } = this;
    const timeText = timeTexts[this.params.type];
    return (
      <FilterPage store={store} load={store.load}>
        <TagsView tagTitle="我的职责" tagData={store.myDutySelect} {...store.many('duties')} />
        <TagsView tagTitle="年级" tagData={store.gradeData} {...store.many('grades')} last={!timeText} />
        {timeText && <TimeView timeText={timeText} {...store.days('startDate', 'endDate')} last />}
        <TagFields choice={store.choice} />
      </FilterPage>
    );
  }
}
