import { Modal, Toast } from '@ant-design/react-native';
import { useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { useDismissal } from '../dialogs/backKey';
import { theme } from '../theme';
import { DialogInput } from './DialogInput';

interface NamePromptProps extends Pick<TextInputProps, 'placeholder' | 'maxLength'> {
  title: string;
  name: string;
  /** Returns what is wrong with the name, or undefined. */
  check: (name: string) => string | undefined;
  onClose: () => void;
  /** Gives false when the name was refused: then the dialog stays, with what was typed. */
  onConfirm: (name: string) => Promise<unknown>;
}

/** Asks for another name. */
export function NamePrompt({ title, name, check, onClose, onConfirm, ...input }: NamePromptProps) {
  const [text, setText] = useState(name);
  const isAtWork = useRef(false);
  useDismissal(onClose);
  const confirm = async () => {
    // A second tap may come while the name is being sent, or while the dialog closes.
    if (isAtWork.current) return;
    const fault = check(text);
    if (fault) return void Toast.fail(fault, 2, undefined, false);
    isAtWork.current = true;
    if ((await onConfirm(text)) === false) isAtWork.current = false;
    else onClose();
  };
  const footer = [
    { text: '取消', onPress: onClose },
    { text: '确定', onPress: confirm },
  ];
  return (
    <Modal transparent visible title={title} footer={footer}>
      <DialogInput autoFocus {...input} style={{ marginTop: theme.v_spacing_md }} value={text} onChangeText={setText} />
    </Modal>
  );
}
