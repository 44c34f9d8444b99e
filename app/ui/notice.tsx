import { Toast } from '@ant-design/react-native';
import type { Notice } from '../services/notice';
import { ModalAlert, ModalType } from './ModalAlert';
import { showLoading } from './loading';

const TEXT_SECONDS = 2;

/** Shows the messages of `services/`, which cannot import the kit. */
export const kitNotice: Notice = {
  text: (message, seconds = TEXT_SECONDS, onClose) => void Toast.info(message, seconds, onClose, false),
  fail: (message) => void Toast.fail(message, TEXT_SECONDS, undefined, false),
  loading: showLoading,
  // Browsers and Android phones show no carriage return.
  alert: (title, message) => ModalAlert({ type: ModalType.onlyOne, title, content: message.replaceAll('\r', '\n') }),
};
