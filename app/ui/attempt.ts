import { Toast } from '@ant-design/react-native';
import { tellRefusal } from '../services/tellRefusal';
import { coverScreens } from './cover';
import { showLoading } from './loading';

/** Runs service calls under a loading toast. False when one was refused or failed: the user has been told why. */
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

/** Resolves when the toast has closed. Until then nothing else can be touched. */
export async function showSuccess(text: string, seconds = 2) {
  const uncover = coverScreens();
  await new Promise<void>((resolve) => void Toast.success(text, seconds, resolve));
  uncover();
}
