import { ToastAndroid } from 'react-native';

/** Android's own short toast, which shows above everything. */
export const showSystemToast = (text: string) => ToastAndroid.show(text, ToastAndroid.SHORT);
