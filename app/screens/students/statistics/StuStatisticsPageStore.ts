import { computed } from 'mobx';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { StuSignedType } from '../../../services/students/StudentRecord';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { gradeOption, subjectOption } from './chartOptions';

export class StuStatisticsPageStore {
  readonly stuStatisticsData = new RecordStore('数据加载中...', () => MyStudentApi.getStuStatistics(this.stuSignedType));

  constructor(private readonly stuSignedType: StuSignedType) {}

  @computed private get grade() {
    return this.stuStatisticsData.data?.grade ?? [];
  }

  @computed get totalCount() {
    return this.grade.reduce((sum, { count }) => sum + count, 0);
  }

  @computed get subject() {
    return this.stuSignedType === StuSignedType.contract ? this.stuStatisticsData.data?.subject : undefined;
  }

  /** Where there is nobody to count there is no chart. */
  @computed get option() {
    return this.totalCount ? gradeOption(this.grade) : undefined;
  }

  @computed get subOption() {
    return this.subject?.total ? subjectOption(this.subject.data ?? []) : undefined;
  }
}
