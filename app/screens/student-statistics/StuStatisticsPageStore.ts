import { action, computed, observable } from 'mobx';
import { MyStudentApi, type StudentStatistics } from '../../services/crm/MyStudentApi';
import { StuSignedType } from '../../services/crm/StudentRecord';
import { attempt } from '../../ui/attempt';
import { gradeOption, subjectOption } from './chartOptions';

export class StuStatisticsPageStore {
  @observable.ref accessor stuStatisticsData: StudentStatistics | undefined;
  /** Until a load succeeds. */
  @observable accessor loading = true;

  constructor(private readonly stuSignedType: StuSignedType) {}

  @computed get totalCount() {
    return (this.stuStatisticsData?.grade ?? []).reduce((sum, { count }) => sum + count, 0);
  }

  @computed get subject() {
    return this.stuSignedType === StuSignedType.contract ? this.stuStatisticsData?.subject : undefined;
  }

  @computed get option() {
    return this.stuStatisticsData && gradeOption(this.stuStatisticsData.grade);
  }

  @computed get subOption() {
    return this.subject && subjectOption(this.subject.data);
  }

  load = () => attempt('数据加载中...', async () => this.setData(await MyStudentApi.getStuStatistics(this.stuSignedType)));

  @action private setData(data: StudentStatistics) {
    this.stuStatisticsData = data;
    this.loading = false;
  }
}
