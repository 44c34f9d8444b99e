import { Modal } from '@ant-design/react-native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, TextInput, type TextInputProps } from 'react-native';
import { theme } from '../theme';

interface VerificationDialogProps extends TextInputProps {
  onCancel: () => void;
  onVerify: () => void;
  /** Stands under the input. */
  children?: ReactNode;
}

/** How the user introduces themselves to a new friend. */
export function VerificationDialog({ onCancel, onVerify, children, ...input }: VerificationDialogProps) {
  const footer = [
    { text: '取消', onPress: onCancel },
    { text: '验证', onPress: onVerify },
  ];
  return (
    <Modal transparent visible title="添加好友" footer={footer}>
      <Text style={styles.message}>请输入验证消息</Text>
      <TextInput
        accessibilityLabel="验证消息"
        placeholder="请输入验证信息"
        placeholderTextColor={theme.color_text_placeholder}
        style={styles.input}
        {...input}
      />
      {children}
    </Modal>
  );
}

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
});
