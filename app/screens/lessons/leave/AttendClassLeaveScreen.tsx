import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { RadioGroupField } from '../../../ui/rows/RadioGroupField';
import { theme } from '../../../ui/theme';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import { SubmitButton } from '../../../ui/views/SubmitButton';
import { ReasonInput } from '../shared/ReasonInput';
import { AttendClassLeaveStore, LeaveReason } from './AttendClassLeaveStore';

const reasons = [
  { label: '学员原因', value: LeaveReason.students },
  { label: '教师原因', value: LeaveReason.teachers },
];

/** Asks for leave for a whole lesson. */
@observer
export class AttendClassLeaveScreen extends BaseScreen<{ scheduleId: string }> {
  store = new AttendClassLeaveStore(this.params.scheduleId!);

  render() {
    const { reasonType, reasonText, choose, onChangeText, onSubmit, hasChanges } = this.store;
    return (
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets contentContainerStyle={styles.page}>
        <AskToLeave when={hasChanges} />
        <RadioGroupField title="请假原因" required data={reasons} value={reasonType} onChange={choose} />
        <ReasonInput value={reasonText} onChange={onChangeText} />
        <SubmitButton title="提交" disabled={!reasonType} onPress={onSubmit} />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({ page: { paddingTop: theme.v_spacing_md } });
