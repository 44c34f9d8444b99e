import { Toast } from '@ant-design/react-native';

export const TEXT_SECONDS = 2;

let clearLast = () => {};

/** Takes a short text away early: what came after it is more important. */
export const clearText = () => clearLast();

/** Shows a short text in place of the one before it: they would lie on each other. One with an `onClose` stays for its whole time. */
export function showText(message: string, seconds = TEXT_SECONDS, onClose?: () => void) {
  clearLast();
  const key = Toast.info(message, seconds, onClose, false);
  clearLast = onClose ? () => {} : () => Toast.remove(key);
}
