import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { ChoiceMark } from '../../../ui/rows/ChoiceMark';
import { FieldLabel } from '../../../ui/rows/FieldParts';
import { theme } from '../../../ui/theme';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import { BLUE_GRADIENT, LGButton } from '../../../ui/views/LGButton';
import { ReasonInput } from '../shared/ReasonInput';
import { AttendClassLeaveStore } from './AttendClassLeaveStore';

const Choice = ({ title, chosen, onPress }: { title: string; chosen: boolean; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="radio" aria-checked={chosen} style={styles.choice} onPress={onPress}>
    <ChoiceMark chosen={chosen} />
    <Text style={styles.label}>{title}</Text>
  </TouchableOpacity>
);

/** Asks for leave for a whole lesson. */
@observer
export class AttendClassLeaveScreen extends BaseScreen<{ scheduleId: string }> {
  store = new AttendClassLeaveStore(this.params.scheduleId!);

  render() {
    const { studentReasonFlag, teacherReasonFlag, reasonText, choose, onChangeText, onSubmit, hasChanges } = this.store;
    return (
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets contentContainerStyle={styles.page}>
        <AskToLeave when={hasChanges} />
        <View style={styles.line}>
          <FieldLabel label="请假原因" required />
          <View style={styles.choices}>
            <Choice title="学员原因" chosen={studentReasonFlag} onPress={() => choose(false)} />
            <Choice title="教师原因" chosen={teacherReasonFlag} onPress={() => choose(true)} />
          </View>
        </View>
        <ReasonInput value={reasonText} onChange={onChangeText} />
        <LGButton colors={BLUE_GRADIENT} disabled={!studentReasonFlag && !teacherReasonFlag} style={styles.submit} onPress={onSubmit}>
          提交
        </LGButton>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { paddingTop: theme.v_spacing_md },
  line: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
  },
  choices: { flexDirection: 'row', gap: theme.h_spacing_lg },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 12 },
  label: { fontSize: 15, color: theme.color_text_paragraph },
  submit: { marginHorizontal: theme.h_spacing_lg, marginTop: 30 },
});
