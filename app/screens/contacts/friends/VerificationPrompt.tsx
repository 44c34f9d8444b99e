import { useState } from 'react';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { notice } from '../../../services/notices/notice';
import { VerificationDialog } from '../../../ui/views/VerificationDialog';

interface VerificationPromptProps {
  receiverId: string;
  onClose: () => void;
}

/** Sends a friend request, and stays open until that has succeeded. */
export function VerificationPrompt({ receiverId, onClose }: VerificationPromptProps) {
  const [text, setText] = useState(`我是${userInfo!.name}`);

  const send = async () => {
    if (!text) return notice.text('请输入验证信息');
    if (await ConversationUtils.createFriendRequest(text, receiverId).catch(() => false)) onClose();
  };
  return (
    <VerificationDialog autoFocus maxLength={20} value={text} onChangeText={setText} onCancel={onClose} onVerify={() => void send()} />
  );
}
