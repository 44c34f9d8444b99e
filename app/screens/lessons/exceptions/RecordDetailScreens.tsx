import { BaseScreen } from '../../../navigation/BaseScreen';
import { ExceptionRecordPage, type RecordKind } from './ExceptionRecordPage';

const screenOf = (kind: RecordKind) =>
  class extends BaseScreen<{ id: string }> {
    render() {
      return <ExceptionRecordPage id={this.params.id} kind={kind} />;
    }
  };

export const AttendClassLeaveDetailScreen = screenOf({ reasonTitle: '请假原因', isLeave: true });

export const EndClassDetailScreen = screenOf({ stamp: 'attendClass_EndFlag', reasonTitle: '异常原因' });

export const NotEndClassDetailScreen = screenOf({ stamp: 'attendClass_NotEndFlag', reasonTitle: '异常原因', mayLackReason: true });
