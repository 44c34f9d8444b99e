import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { RadioGroupField } from '../../../ui/rows/RadioGroupField';
import { theme } from '../../../ui/theme';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import { SubmitButton } from '../../../ui/views/SubmitButton';
import { ReasonInput } from '../shared/ReasonInput';
import { ModifyHandoutReasonStore } from './ModifyHandoutReasonStore';

const reasons = [
  { label: '学员原因', value: 1 },
  { label: '教师原因', value: 2 },
];

/** The first step of replacing a lesson's handout. */
@observer
export class ModifyHandoutReasonScreen extends BaseScreen<{ id: string }> {
  store = new ModifyHandoutReasonStore(this.params.id!);

  render() {
    const { reason, reasonText, setReason, onChangeText, onSubmit, hasChanges } = this.store;
    return (
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets contentContainerStyle={styles.page}>
        <AskToLeave when={hasChanges} />
        <RadioGroupField title="更换原因" required data={reasons} value={reason} onChange={setReason} />
        <ReasonInput rows={7} value={reasonText} onChange={onChangeText} />
        <SubmitButton title="关联讲义" disabled={!reason} onPress={onSubmit} />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({ page: { paddingTop: theme.v_spacing_md } });
