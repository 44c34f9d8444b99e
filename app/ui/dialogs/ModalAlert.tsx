import { Modal, Portal } from '@ant-design/react-native';
import { isValidElement, type ReactNode } from 'react';
import { ScrollView, Text, type TextStyle } from 'react-native';
import { onAppEvent } from '../../services/notices/appEvents';
import { tellUncovered } from '../touch/lastTouch';
import { screens } from '../window/screens';
import { InWindow } from '../window/windowSize';
import { takeBackKey } from './backKey';

export enum ModalType {
  onlyOne = 'onlyOne',
  onlyTwo = 'onlyTwo',
}

interface AlertOptions {
  title?: ReactNode;
  /** A text, or an element to show instead. */
  content?: ReactNode;
  /** `onlyOne` gives a confirm button alone; everything else a cancel button before it. */
  type?: ModalType;
  onPress?: () => void;
  confirmStr?: string;
  confirmStyle?: TextStyle;
  cancelStr?: string;
  cancelOnPress?: () => void;
  cancelStyle?: TextStyle;
  /** Another way out, between the two buttons. */
  third?: { text: string; onPress: () => void };
  contentStyle?: TextStyle;
  /** Called when Android's back key closes the dialog. By default it does what the cancel button does, or the only button. */
  onBackKey?: () => void;
  /** The dialog closes only by a button. */
  mustAnswer?: boolean;
  /** A question that a notice leaves behind, by opening another screen, closes as if by the back key. Messages stay until they are read. */
  isQuestion?: boolean;
}

/** For other dialogs of the component kit: removes the one with this key when a notice opens another screen below it. */
export const goesWithScreen = (key?: number) => void screens.screenInFront().onLeave(() => Portal.remove(key!));

/** The width of the dialog's content: a long address would run over its edges. */
const TEXT_WIDTH = 256;

/**
 * Shows a question or a message, and returns at once. The returned function closes the dialog, for a question that no longer matters.
 * Logging out closes it in any case.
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
  third,
  contentStyle,
  onBackKey = type === ModalType.onlyOne ? onPress : cancelOnPress,
  mustAnswer = false,
  isQuestion = type !== ModalType.onlyOne,
}: AlertOptions) {
  let answered = false;
  // The dialog takes the back key even when it ignores it: otherwise the screen below would close.
  const freeBackKey = takeBackKey();
  // Calls a button's handler once. The kit calls it again for taps while the dialog fades out, and would keep the dialog open for a promise.
  const answer = (handler?: () => void) => () => {
    if (answered) return;
    answered = true;
    freeBackKey();
    tellUncovered();
    stopListening();
    stopFollowing?.();
    handler?.();
  };
  const confirm = { text: confirmStr || '确定', onPress: answer(onPress) };
  const buttons =
    type === ModalType.onlyOne
      ? [confirm]
      : [
          { text: cancelStr || '取消', onPress: answer(cancelOnPress), style: { color: '#6c6c6c', fontSize: 16, ...cancelStyle } },
          ...(third ? [{ text: third.text, onPress: answer(third.onPress), style: { color: '#17aaFF', fontSize: 16 } }] : []),
          { ...confirm, style: { color: '#17aaFF', fontSize: 16, ...confirmStyle } },
        ];
  // The buttons stay in sight below a long text.
  const text = (
    <InWindow>
      {({ height }) => (
        <ScrollView nestedScrollEnabled style={{ maxHeight: height / 2 }}>
          <Text style={{ maxWidth: TEXT_WIDTH, color: '#6c6c6c', textAlign: 'center', fontSize: 14, lineHeight: 20, ...contentStyle }}>
            {content}
          </Text>
        </ScrollView>
      )}
    </InWindow>
  );
  const body = isValidElement(content) ? content : text;
  const close = answer(onBackKey);
  const key = Modal.alert(title || '', body, buttons, () => {
    if (!mustAnswer) close();
    return !mustAnswer;
  });
  const remove = answer(() => Portal.remove(key));
  const stopListening = onAppEvent('SessionEnded', remove);
  const leave = answer(() => {
    Portal.remove(key);
    onBackKey?.();
  });
  const stopFollowing = isQuestion && !mustAnswer ? screens.screenInFront().onLeave(leave) : undefined;
  return remove;
}
