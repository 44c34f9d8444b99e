import { Modal, Toast } from '@ant-design/react-native';
import { useState } from 'react';
import { useBackKey } from '../../ui/backKey';
import { theme } from '../../ui/theme';
import { DialogInput } from '../../ui/views/DialogInput';

interface RenamePromptProps {
  name: string;
  onClose: () => void;
  onConfirm: (name: string) => void;
}

export function RenamePrompt({ name, onClose, onConfirm }: RenamePromptProps) {
  const [text, setText] = useState(name);
  useBackKey(onClose);
  const confirm = () => {
    if (!text) return void Toast.fail('群聊名称不能为空', 2, undefined, false);
    onClose();
    onConfirm(text);
  };
  const footer = [
    { text: '取消', onPress: onClose },
    { text: '确定', onPress: confirm },
  ];
  return (
    <Modal transparent visible title="修改群聊名称" footer={footer}>
      <DialogInput
        autoFocus
        maxLength={18}
        placeholder="请输入群聊名称"
        style={{ marginTop: theme.v_spacing_md }}
        value={text}
        onChangeText={setText}
      />
    </Modal>
  );
}
