import { useState } from 'react';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { notice } from '../../../services/notice';
import { VerificationDialog } from '../../../ui/views/VerificationDialog';

interface VerificationPromptProps {
  receiverId: string;
  onClose: () => void;
}

/** Sends a friend request, and stays open until that has succeeded. */
export function VerificationPrompt({ receiverId, onClose }: VerificationPromptProps) {
  const [text, setText] = useState(`我是${userInfo!.name}`);

  const send = () => {
    if (!text) return notice.text('请输入验证信息');
    ConversationUtils.createFriendRequest(text, receiverId).then(onClose, () => {});
  };
  return <VerificationDialog autoFocus maxLength={20} value={text} onChangeText={setText} onCancel={onClose} onVerify={send} />;
}
