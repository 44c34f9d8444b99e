import { observer } from 'mobx-react';
import { SubjectsStore } from '../../../crm/SubjectsStore';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { TagsView } from '../../../ui/filter/TagsView';
import { TimeView } from '../../../ui/filter/TimeView';
import { onlyChosen } from '../../../ui/paging/ListStore';
import { InputView } from '../../../ui/rows/InputView';
import type { ClassGroupFilter } from './api';

interface GroupFilterParams {
  filterParams?: ClassGroupFilter;
  callBack: (filter: ClassGroupFilter) => void;
}

const toNumber = (value?: number | string) => (value === undefined || value === '' ? undefined : Number(value));

/** Hands back only what was chosen, the hours as numbers. */
class ClassGroupFilterStore extends FilterStore<ClassGroupFilter> {
  constructor({ filterParams, callBack }: GroupFilterParams) {
    super(filterParams, (filter) => {
      const residueSchedulePeriodMin = toNumber(filter.residueSchedulePeriodMin);
      const residueSchedulePeriodMax = toNumber(filter.residueSchedulePeriodMax);
      callBack(onlyChosen({ ...filter, residueSchedulePeriodMin, residueSchedulePeriodMax }));
    });
  }
}

@observer
export class ScheduleClassFilterScreen extends BaseScreen<GroupFilterParams> {
  store = new ClassGroupFilterStore(this.params);
  subjects = new SubjectsStore('加载中...');
  states = [
    { id: 1, name: '可排课' },
    { id: 0, name: '不可排课' },
  ];
  kinds = [
    { id: 1, name: '单人班组' },
    { id: 2, name: '多人班组' },
  ];
  links = [
    { id: 1, name: '已关联' },
    { id: 0, name: '未关联' },
  ];

  render() {
    const { store, subjects, states, kinds, links } = this;
    return (
      <FilterPage store={store} load={subjects.load}>
        <TagsView tagTitle="排课状态" tagData={states} {...store.one('enableScheduling')} />
        <TagsView tagTitle="班组类型状态" tagData={kinds} {...store.one('studentGroupType')} />
        <TagsView tagTitle="是否关联教师" tagData={links} {...store.one('hasTeacher')} />
        <TagsView tagTitle="科目" tagData={subjects.tags} {...store.many('subjects')} />
        <TimeView timeText="排课有效期起止时间" {...store.days('scheduleDateStart', 'scheduleDateEnd')} />
        <InputView
          inputTitle="剩余可排课时"
          minValue={0}
          maxValue={9999}
          placeholderStr="最小值"
          placeholderEnd="最大值"
          last
          {...store.numbers('residueSchedulePeriodMin', 'residueSchedulePeriodMax')}
        />
      </FilterPage>
    );
  }
}
