import { Input } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { HeaderButton } from '../../../navigation/HeaderButton';
import { leaveScanner } from '../../../navigation/leaveScanner';
import { theme } from '../../../ui/theme';
import type { JoinParams } from './JoinGroupStore';
import { JoinGroupVerifyStore } from './JoinGroupVerifyStore';

/** Asks the managers of a group whose code was scanned to let the user in. */
@observer
export class QRCodeJoinVerifyONScreen extends BaseScreen<JoinParams> {
  store = new JoinGroupVerifyStore(this.params.conversationId);

  componentDidMount() {
    leaveScanner(this.props.navigation);
  }

  render() {
    const { inputValue, onChange } = this.store;
    return (
      <ScrollView keyboardShouldPersistTaps="handled">
        <HeaderButton title="发送" color={theme.brand_primary} onPress={this.store.joinGroup} />
        <Text style={styles.hint}>你需要发送验证申请，等待对方通过</Text>
        <Input accessibilityLabel="验证申请" allowClear value={inputValue} style={styles.input} onChangeText={onChange} />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  hint: { padding: theme.h_spacing_lg, fontSize: 14, color: theme.color_text_caption },
  input: { height: 50, paddingHorizontal: theme.h_spacing_lg, backgroundColor: theme.fill_base },
});
