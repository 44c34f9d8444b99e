import { Toast } from '@ant-design/react-native';
import type { Notice } from '../services/notice';
import { showLoading } from './loading';
import { ModalAlert, ModalType } from './ModalAlert';

const TEXT_SECONDS = 2;
const WEIGHTY = { color: '#333', fontSize: 16, lineHeight: 24, fontWeight: '600' } as const;

let clearLast = () => {};

/** Takes a short text away early: what came after it is more important. */
export const clearText = () => clearLast();

/** Shows a short text in place of the one before it: they would lie on each other. One with an `onClose` stays for its whole time. */
function showText(message: string, seconds = TEXT_SECONDS, onClose?: () => void) {
  clearLast();
  const key = Toast.info(message, seconds, onClose, false);
  clearLast = onClose ? () => {} : () => Toast.remove(key);
}

/** Shows the messages of `services/`, which cannot import the kit. */
export const kitNotice: Notice = {
  text: showText,
  fail: (message) => void Toast.fail(message, TEXT_SECONDS, undefined, false),
  loading: showLoading,
  alert(title, message, onAnswer) {
    // Browsers and Android phones show no carriage return.
    const content = message.replaceAll('\r', '\n');
    if (onAnswer) ModalAlert({ title, content, contentStyle: WEIGHTY, onPress: onAnswer, cancelOnPress: onAnswer });
    else ModalAlert({ type: ModalType.onlyOne, title, content });
  },
};
