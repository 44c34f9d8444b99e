import { Modal } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { Animated, StyleSheet, Text, TextInput } from 'react-native';
import { theme } from '../../ui/theme';
import type { MyQRCodeResultStore } from './MyQRCodeResultStore';

/** How the user introduces themselves to a new friend. */
export const VerifyDialog = observer(({ store }: { store: MyQRCodeResultStore }) => {
  const footer = [
    { text: '取消', onPress: store.onPressVerifyCancel },
    { text: '验证', onPress: store.onPressVerify },
  ];
  return (
    <Modal transparent visible title="添加好友" footer={footer}>
      <Text style={styles.message}>请输入验证消息</Text>
      <TextInput
        accessibilityLabel="验证消息"
        placeholder="请输入验证信息"
        placeholderTextColor={theme.color_text_placeholder}
        style={styles.input}
        value={store.verifyMsg}
        onChangeText={store.onChangeVerifyMsg}
      />
      <Animated.Text style={[styles.error, { opacity: store.verifyMsgOpacity }]}>{store.verifyMsgErrorTip}</Animated.Text>
    </Modal>
  );
});

const styles = StyleSheet.create({
  message: { marginBottom: theme.v_spacing_lg, fontSize: 14, textAlign: 'center', color: theme.color_text_caption },
  input: {
    height: 36,
    paddingVertical: 0,
    paddingHorizontal: theme.h_spacing_md,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.border_color_base,
    borderRadius: theme.radius_sm,
    fontSize: 15,
    color: theme.color_text_base,
  },
  error: { height: 20, paddingTop: 4, fontSize: 12, color: theme.brand_error },
});
