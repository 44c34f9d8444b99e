import { Toast } from '@ant-design/react-native';
import type { Notice } from '../../services/notices/notice';
import { perLogin } from '../../services/session/login';
import { showLoading, showLoadingLate } from '../loading/loading';
import { showText, TEXT_SECONDS } from '../texts/shortText';
import { ModalAlert, ModalType } from './ModalAlert';

const WEIGHTY = { color: '#333', fontSize: 16, lineHeight: 24, fontWeight: '600' } as const;

/** The titles of the messages that wait to be read. Logging out closes them. */
const unread = perLogin(() => new Set<string>());

/** Shows the messages of `services/`, which cannot import the kit. */
export const kitNotice: Notice = {
  text: showText,
  fail: (message) => void Toast.fail(message, TEXT_SECONDS, undefined, false),
  loading: (message, canLeave) => (canLeave ? showLoadingLate : showLoading)(message),
  alert(title, message, onAnswer) {
    const titles = unread();
    // Browsers and Android phones show no carriage return.
    const content = message.replaceAll('\r', '\n');
    if (onAnswer) ModalAlert({ title, content, contentStyle: WEIGHTY, onPress: onAnswer, cancelOnPress: onAnswer });
    else if (!titles.has(title)) {
      titles.add(title);
      ModalAlert({ type: ModalType.onlyOne, title, content, onPress: () => titles.delete(title) });
    }
  },
};
