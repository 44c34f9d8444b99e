import { Modal, Portal } from '@ant-design/react-native';
import { isValidElement, type ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';
import { takeBackKey } from './backKey';

export enum ModalType {
  onlyOne = 'onlyOne',
  onlyTwo = 'onlyTwo',
}

interface AlertOptions {
  title?: ReactNode;
  /** A text, or what stands in its place. */
  content?: ReactNode;
  /** `onlyOne` gives a confirm button alone; everything else a cancel button before it. */
  type?: ModalType;
  onPress?: () => void;
  confirmStr?: string;
  confirmStyle?: TextStyle;
  cancelStr?: string;
  cancelOnPress?: () => void;
  cancelStyle?: TextStyle;
  contentStyle?: TextStyle;
  /** Runs when Android's back key closes the dialog: what its cancel button does, or its only one, unless given. */
  onBackKey?: () => void;
  /** Only a button closes the dialog. */
  mustAnswer?: boolean;
}

/** As wide as the dialog has room for: a long address would run over its edges. */
const TEXT_WIDTH = 256;

/**
 * Asks for a confirmation, or shows a message that must be acknowledged. Returns at once, with what takes the dialog away
 * when its question has settled itself.
 */
export function ModalAlert({
  title,
  content,
  type,
  onPress,
  confirmStr,
  confirmStyle,
  cancelStr,
  cancelOnPress,
  cancelStyle,
  contentStyle,
  onBackKey = type === ModalType.onlyOne ? onPress : cancelOnPress,
  mustAnswer = false,
}: AlertOptions) {
  let answered = false;
  // What the dialog itself refuses must not reach the screen below.
  const freeBackKey = takeBackKey();
  // The kit would wait for a promise before it closes, and hears further presses until it is gone.
  const answer = (handler?: () => void) => () => {
    if (answered) return;
    answered = true;
    freeBackKey();
    handler?.();
  };
  const confirm = { text: confirmStr || '确定', onPress: answer(onPress) };
  const buttons =
    type === ModalType.onlyOne
      ? [confirm]
      : [
          { text: cancelStr || '取消', onPress: answer(cancelOnPress), style: { color: '#6c6c6c', fontSize: 16, ...cancelStyle } },
          { ...confirm, style: { color: '#17aaFF', fontSize: 16, ...confirmStyle } },
        ];
  const text = (
    <Text style={{ maxWidth: TEXT_WIDTH, color: '#6c6c6c', textAlign: 'center', fontSize: 14, lineHeight: 20, ...contentStyle }}>
      {content}
    </Text>
  );
  const body = isValidElement(content) ? content : text;
  const close = answer(onBackKey);
  const key = Modal.alert(title || '', body, buttons, () => {
    if (!mustAnswer) close();
    return !mustAnswer;
  });
  return answer(() => Portal.remove(key));
}
