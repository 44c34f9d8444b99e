import { StyleSheet, TextInput } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { OTHER_PURPOSE, purposeText, typedPurpose, VisitPurpose } from '../../../services/visits/VisitRecord';
import { regSpaceWrap } from '../../../ui/texts/regSpaceWrap';
import { theme } from '../../../ui/theme';
import type { RowPickerParams } from './ChannelPickerStore';
import { CodePicker } from './CodePicker';

/** Chooses what a visit is for: one of nine purposes, or one in the user's own words. */
export class VisitPurposeSelectScreen extends BaseScreen<RowPickerParams<number>> {
  otherPurpose = this.params.value === OTHER_PURPOSE ? typedPurpose(this.params.showStr) : '';

  confirm = (code: number) => this.params.callback(code, purposeText(code, regSpaceWrap(this.otherPurpose)));

  renderInput = (code: number) =>
    code === OTHER_PURPOSE && (
      <TextInput
        accessibilityLabel="其它目的"
        defaultValue={this.otherPurpose}
        placeholder="最多输入10个字符"
        placeholderTextColor={theme.color_text_placeholder}
        maxLength={10}
        style={styles.input}
        onChangeText={(text) => (this.otherPurpose = text)}
      />
    );

  render() {
    return (
      <CodePicker
        names={VisitPurpose}
        value={this.params.value}
        missing="请先选择到访目的"
        onConfirm={this.confirm}
        renderMore={this.renderInput}
      />
    );
  }
}

const styles = StyleSheet.create({
  input: { flex: 1, height: '100%', padding: 0, fontSize: 15, color: theme.color_text_paragraph },
});
