import { computed } from 'mobx';
import { observer } from 'mobx-react';
import { SubjectsStore } from '../../../crm/SubjectsStore';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { StaffUser } from '../../../services/parents/InfoLibApi';
import { CourseSearchApi } from '../../../services/timetables/CourseSearchApi';
import { CourseStatus, courseStatusLabels } from '../../../services/timetables/CourseStatus';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { TagsView } from '../../../ui/filter/TagsView';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { ChosenTeachers } from './ChosenTeachers';
import type { SchoolDayFilter } from './SchoolScheduleStore';

interface SchoolFilterParams {
  filterParams?: SchoolDayFilter;
  /** The day that is shown: its slots can be chosen. */
  date: Date;
  callBack: (filter: SchoolDayFilter) => void;
}

/** Leave cannot be chosen. */
const statuses = [
  CourseStatus.ScheduledClass,
  CourseStatus.WaitClass,
  CourseStatus.AttendingClass,
  CourseStatus.WaitEndClass,
  CourseStatus.EndedClass,
  CourseStatus.Abnormal,
  CourseStatus.AbnormalEndedClass,
  CourseStatus.AbnormalWaitEndClass,
  CourseStatus.AbnormalWaitEndClassLongTime,
];

const nothing: SchoolDayFilter = { teachers: [], timetableStatuses: [], sequences: [], subjects: [] };

export class SchoolScheduleFilterStore extends FilterStore<SchoolDayFilter> {
  readonly subjects = new SubjectsStore('数据加载中...');
  private readonly times = new RecordStore('数据加载中...', CourseSearchApi.getTimeRanges);

  constructor({ filterParams, callBack }: SchoolFilterParams) {
    super(filterParams, callBack, nothing);
  }

  /** Either list can be used without the other. */
  load = (date: Date) => Promise.all([this.subjects.load(), this.times.load(date)]);

  @computed get timeArr() {
    return (this.times.data ?? []).map(({ sequence, timeInterval }) => ({ id: sequence, name: timeInterval }));
  }

  selectTeachers = () =>
    navigate('ContactSelectorScreen', {
      users: this.values.teachers ?? [],
      limitNum: 100,
      title: '是否确定选择',
      callback: (teachers: StaffUser[] = []) => this.change({ teachers }),
    });

  onDelTeach = (index: number) => this.change({ teachers: this.values.teachers!.filter((_, place) => place !== index) });
}

@observer
export class SchoolScheduleFilterScreen extends BaseScreen<SchoolFilterParams> {
  store = new SchoolScheduleFilterStore(this.params);
  statuses = statuses.map((id) => ({ id, name: courseStatusLabels[id] }));

  render() {
    const { store } = this;
    const { timeArr, subjects } = store;
    return (
      <FilterPage store={store} load={() => store.load(this.params.date)}>
        <ChosenTeachers teachers={store.values.teachers ?? []} onAdd={store.selectTeachers} onDelete={store.onDelTeach} />
        <TagsView tagTitle="课程状态" tagData={this.statuses} {...store.many('timetableStatuses')} />
        {timeArr.length > 0 && <TagsView tagType="two" tagTitle="查询时段" tagData={timeArr} {...store.many('sequences')} />}
        {subjects.tags.length > 0 && <TagsView tagTitle="查询科目" tagData={subjects.tags} last {...store.many('subjects')} />}
      </FilterPage>
    );
  }
}
