import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import DynamicForm from '../../../forms';
import { AccountInput } from '../../../forms/AccountInput';
import type { RuleList } from '../../../forms/rules';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { theme } from '../../../ui/theme';
import { SimpleTextEditStore } from './SimpleTextEditStore';

export interface SimpleTextEdit {
  title?: string;
  oriText?: string;
  placeholder?: string;
  rules?: RuleList;
  /** Saves the text. After a failure, which gives false, the text stays on the screen. */
  callBack: (text: string) => Promise<boolean>;
}

/** Lets another screen ask for one line of text. */
@observer
export class SimpleTextEditScreen extends BaseScreen<SimpleTextEdit> {
  store = new SimpleTextEditStore(this.params.callBack);

  renderSave = () => (
    <TouchableOpacity accessibilityRole="button" hitSlop={9} style={styles.save} onPress={this.store.onSave}>
      <Text style={styles.saveText}>保存</Text>
    </TouchableOpacity>
  );

  render() {
    const { oriText = '', placeholder, rules } = this.params;
    return (
      <View style={styles.page}>
        <Header headerRight={this.renderSave} />
        <DynamicForm ref={this.store.onFormRef} style={styles.form}>
          <AccountInput id="text" placeholder={placeholder} rules={rules} initialValue={oriText} showError={this.store.showError} />
        </DynamicForm>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  form: { marginTop: 35, marginHorizontal: 20 },
  save: {
    height: 26,
    marginRight: 20,
    paddingHorizontal: 15,
    borderRadius: 13,
    justifyContent: 'center',
    backgroundColor: theme.brand_primary,
  },
  saveText: { fontSize: 16, color: '#fff' },
});
