import { Modal, Toast } from '@ant-design/react-native';
import { useState } from 'react';
import { StyleSheet, Text, TextInput } from 'react-native';
import { ConversationUtils } from '../../im/ConversationUtils';
import { theme } from '../../ui/theme';

interface VerificationPromptProps {
  receiverId: string;
  onClose: () => void;
}

/** Asks how the user introduces themselves, and sends the friend request. It stays open until the request went out. */
export function VerificationPrompt({ receiverId, onClose }: VerificationPromptProps) {
  const [text, setText] = useState(`我是${userInfo!.name}`);

  const send = () => {
    if (!text) return void Toast.info('请输入验证信息', 2, undefined, false);
    ConversationUtils.createFriendRequest(text, receiverId).then(onClose, () => {});
  };
  const footer = [
    { text: '取消', onPress: onClose },
    { text: '验证', onPress: send },
  ];
  return (
    <Modal transparent visible title="添加好友" footer={footer}>
      <Text style={styles.message}>请输入验证消息</Text>
      <TextInput autoFocus maxLength={20} accessibilityLabel="验证消息" style={styles.input} value={text} onChangeText={setText} />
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
