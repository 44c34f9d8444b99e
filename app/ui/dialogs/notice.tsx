import { Toast } from '@ant-design/react-native';
import type { Notice } from '../../services/notices/notice';
import { showLoading, showLoadingLate } from '../loading/loading';
import { showText, TEXT_SECONDS } from '../texts/shortText';
import { ModalAlert, ModalType } from './ModalAlert';

const WEIGHTY = { color: '#333', fontSize: 16, lineHeight: 24, fontWeight: '600' } as const;

/** Shows the messages of `services/`, which cannot import the kit. */
export const kitNotice: Notice = {
  text: showText,
  fail: (message) => void Toast.fail(message, TEXT_SECONDS, undefined, false),
  loading: (message, canLeave) => (canLeave ? showLoadingLate : showLoading)(message),
  alert(title, message, onAnswer) {
    // Browsers and Android phones show no carriage return.
    const content = message.replaceAll('\r', '\n');
    if (onAnswer) ModalAlert({ title, content, contentStyle: WEIGHTY, onPress: onAnswer, cancelOnPress: onAnswer });
    else ModalAlert({ type: ModalType.onlyOne, title, content });
  },
};
