import { BaseScreen } from '../../../navigation/BaseScreen';
import { AskedStore } from '../AskedStore';
import { PunchCardApi } from '../PunchCardApi';
import { getTimeInterval, toRequest } from './ranges';
import { StatisticsPage, type StatisticsStore } from './StatisticsPage';

/** The user's own figures. */
export class WeeksStatisticScreen extends BaseScreen {
  store: StatisticsStore = new AskedStore(
    getTimeInterval('week'),
    (range) => {
      const { dateType, startTime, endTime } = toRequest(range);
      return PunchCardApi.getClassesWeeks(dateType, startTime, endTime);
    },
    '数据加载中...',
  );

  render() {
    return <StatisticsPage store={this.store} loadsOnFocus />;
  }
}
