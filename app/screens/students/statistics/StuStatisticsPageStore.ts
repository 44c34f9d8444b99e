import { action, computed, observable } from 'mobx';
import { MyStudentApi, type StudentStatistics } from '../../../services/students/MyStudentApi';
import { StuSignedType } from '../../../services/students/StudentRecord';
import { attempt } from '../../../ui/attempt';
import { gradeOption, subjectOption } from './chartOptions';

export class StuStatisticsPageStore {
  /** Missing until it is loaded. */
  @observable.ref accessor stuStatisticsData: StudentStatistics | undefined;

  constructor(private readonly stuSignedType: StuSignedType) {}

  @computed private get grade() {
    return this.stuStatisticsData?.grade ?? [];
  }

  @computed get totalCount() {
    return this.grade.reduce((sum, { count }) => sum + count, 0);
  }

  @computed get subject() {
    return this.stuSignedType === StuSignedType.contract ? this.stuStatisticsData?.subject : undefined;
  }

  /** Where there is nobody to count there is no chart. */
  @computed get option() {
    return this.totalCount ? gradeOption(this.grade) : undefined;
  }

  @computed get subOption() {
    return this.subject?.total ? subjectOption(this.subject.data) : undefined;
  }

  load = () => attempt('数据加载中...', async () => this.setData(await MyStudentApi.getStuStatistics(this.stuSignedType)));

  @action private setData(data: StudentStatistics) {
    this.stuStatisticsData = data;
  }
}
