import { BaseScreen } from '../../../navigation/BaseScreen';
import { AskedStore } from '../AskedStore';
import { AttendanceStatisticsApi } from '../AttendanceStatisticsApi';
import { type AttendanceRange, toRequest } from './ranges';
import { StatisticsPage, type StatisticsStore } from './StatisticsPage';

interface PersonStaticsParams extends AttendanceRange {
  userId: string;
  /** The figure that the manager came from. */
  dataIndex: string;
}

/** A colleague's figures. */
export class PersonStaticsScreen extends BaseScreen<PersonStaticsParams> {
  store: StatisticsStore = new AskedStore(
    { dateType: this.params.dateType, startTime: this.params.startTime, endTime: this.params.endTime },
    (range) => AttendanceStatisticsApi.getPersonStatics({ ...toRequest(range), userId: this.params.userId }),
  );

  render() {
    return <StatisticsPage store={this.store} type={this.params.dataIndex} />;
  }
}
