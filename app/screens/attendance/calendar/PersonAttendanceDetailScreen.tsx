import { BaseScreen } from '../../../navigation/BaseScreen';
import { AttendanceCalendarStore } from './AttendanceCalendarStore';
import { AttendanceCalendarView } from './AttendanceCalendarView';

/** A colleague's months, opened on a day. */
export class PersonAttendanceDetailScreen extends BaseScreen<{ userId: string; day?: string | Date }> {
  store = new AttendanceCalendarStore(this.params.userId, this.params.day);

  render() {
    return <AttendanceCalendarView store={this.store} />;
  }
}
