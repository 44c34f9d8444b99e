import { Toast } from '@ant-design/react-native';
import { useState } from 'react';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { VerificationDialog } from '../../../ui/views/VerificationDialog';

interface VerificationPromptProps {
  receiverId: string;
  onClose: () => void;
}

/** Sends a friend request, and stays open until that has succeeded. */
export function VerificationPrompt({ receiverId, onClose }: VerificationPromptProps) {
  const [text, setText] = useState(`我是${userInfo!.name}`);

  const send = () => {
    if (!text) return void Toast.info('请输入验证信息', 2, undefined, false);
    ConversationUtils.createFriendRequest(text, receiverId).then(onClose, () => {});
  };
  return <VerificationDialog autoFocus maxLength={20} value={text} onChangeText={setText} onCancel={onClose} onVerify={send} />;
}
