import { Toast } from '@ant-design/react-native';
import { tellRefusal } from '../services/tellRefusal';
import { coverScreens } from './cover';
import { showLoading } from './loading';
import { clearText } from './notice';

/** Runs service calls under a loading toast. Returns false when one failed or was refused; the user has then been told why. */
export async function attempt(text: string, work: () => Promise<unknown>) {
  const removeToast = showLoading(text);
  try {
    await work();
    return true;
  } catch (error) {
    tellRefusal(error);
    return false;
  } finally {
    removeToast();
  }
}

/** Shows a success toast and waits until it has closed. Nothing else can be touched meanwhile. */
export async function showSuccess(text: string, seconds = 2) {
  const uncover = coverScreens();
  clearText();
  await new Promise<void>((resolve) => void Toast.success(text, seconds, resolve));
  uncover();
}
