import { locate } from '../../../native/location';
import { AMapKeys } from '../../../services/settings';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { distance } from './distance';
import { getBasActualSignData } from './signData';

/** The first position with an address. Fails with a text for the user. */
const getLocation = () => locate({ android: AMapKeys.ANDROID_KEY, ios: AMapKeys.IOS_KEY });

const requestConfirmation = () =>
  new Promise<'confirm' | 'cancel'>((resolve) =>
    ModalAlert({
      content: '确认更新此次打卡记录吗？',
      contentStyle: { fontSize: 16, color: '#4A4A4A' },
      cancelStr: '取消',
      cancelOnPress: () => resolve('cancel'),
      confirmStr: '确认',
      onPress: () => resolve('confirm'),
    }),
  );

export const SignUtils = { ...distance, getBasActualSignData, getLocation, requestConfirmation };
