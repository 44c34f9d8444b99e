import { Toast } from '@ant-design/react-native';
import { LoadingSpinner } from './views/LoadingSpinner';

/** Covers the screen until the returned function is called; who shows it removes it, also when the work fails. */
export function showLoading(text = '') {
  const key = Toast.show({ content: text, icon: <LoadingSpinner />, duration: 0, mask: true });
  return () => Toast.remove(key);
}
