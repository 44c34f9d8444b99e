import { Modal, Toast } from '@ant-design/react-native';
import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { theme } from '../../ui/theme';

interface RenamePromptProps {
  name: string;
  onClose: () => void;
  onConfirm: (name: string) => void;
}

export function RenamePrompt({ name, onClose, onConfirm }: RenamePromptProps) {
  const [text, setText] = useState(name);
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
      <TextInput
        autoFocus
        maxLength={18}
        placeholder="请输入群聊名称"
        placeholderTextColor={theme.color_text_placeholder}
        style={styles.input}
        value={text}
        onChangeText={setText}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({
  input: {
    height: 36,
    marginTop: theme.v_spacing_md,
    paddingVertical: 0,
    paddingHorizontal: theme.h_spacing_md,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.border_color_base,
    borderRadius: theme.radius_sm,
    fontSize: 15,
    color: theme.color_text_base,
  },
});
