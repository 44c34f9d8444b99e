import { Modal } from '@ant-design/react-native';
import { useEffect, useState, type ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { followKeyboardTop } from '../../native/keyboardTop';

interface InputDialogProps {
  title: string;
  footer: { text: string; onPress: () => void }[];
  children: ReactNode;
}

/** A dialog with a text field, in the middle of what an iPhone's keyboard leaves free. Android gives way to its own with the whole app. */
export function InputDialog(dialog: InputDialogProps) {
  const [keyboardTop, setKeyboardTop] = useState(() => (ios ? Keyboard.metrics()?.screenY : undefined));
  useEffect(() => (ios ? followKeyboardTop(setKeyboardTop) : undefined), []);
  const covered = keyboardTop === undefined ? 0 : windowHeight - keyboardTop;
  return <Modal transparent visible {...dialog} style={{ top: -covered / 2 }} />;
}
