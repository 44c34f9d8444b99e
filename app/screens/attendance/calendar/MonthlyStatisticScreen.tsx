import { BaseScreen } from '../../../navigation/BaseScreen';
import { AttendanceCalendarStore } from './AttendanceCalendarStore';
import { AttendanceCalendarView } from './AttendanceCalendarView';

/** The user's own months. */
export class MonthlyStatisticScreen extends BaseScreen {
  store = new AttendanceCalendarStore();

  render() {
    return <AttendanceCalendarView store={this.store} />;
  }
}
