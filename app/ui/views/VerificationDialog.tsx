import { Modal } from '@ant-design/react-native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, type TextInputProps } from 'react-native';
import { useDismissal } from '../dialogs/backKey';
import { theme } from '../theme';
import { DialogInput } from './DialogInput';

interface VerificationDialogProps extends TextInputProps {
  onCancel: () => void;
  onVerify: () => void;
  /** Stands under the input. */
  children?: ReactNode;
}

/** Asks for the text with which the user introduces themselves to a new friend. */
export function VerificationDialog({ onCancel, onVerify, children, ...input }: VerificationDialogProps) {
  useDismissal(onCancel);
  const footer = [
    { text: '取消', onPress: onCancel },
    { text: '验证', onPress: onVerify },
  ];
  return (
    <Modal transparent visible title="添加好友" footer={footer}>
      <Text style={styles.message}>请输入验证消息</Text>
      <DialogInput accessibilityLabel="验证消息" placeholder="请输入验证信息" {...input} />
      {children}
    </Modal>
  );
}

const styles = StyleSheet.create({
  message: { marginBottom: theme.v_spacing_lg, fontSize: 14, textAlign: 'center', color: theme.color_text_caption },
});
