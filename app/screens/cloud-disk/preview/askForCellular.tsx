import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo';
import { Text, View } from 'react-native';
import { screenInFront } from '../../../navigation/NavigationService';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { Icon } from '../../../ui/icons';

const KEY = 'Support4g';
const ACCEPTED = '1';

const inUse = (
  <View style={{ alignItems: 'center' }}>
    <Icon name="gantan" size={40} />
    <Text style={{ marginTop: 10, fontSize: 14, color: '#6c6c6c' }}>正在使用2G/3G/4G网络观看视频</Text>
  </View>
);

/** Asks before a task's video uses mobile data. A user who has agreed once is not asked again. */
export async function askForCellular() {
  const screen = screenInFront();
  if ((await StorageHelper.get(KEY)) === ACCEPTED) return;
  const { type } = await NetInfo.fetch();
  if (type !== NetInfoStateType.cellular || !screen.isInFront()) return;
  ModalAlert({
    title: '网络提醒',
    content: '使用2G/3G/4G网络观看视频会消耗较多流量。确定开启吗？开启后，你可在设置界面重新管理关闭',
    cancelOnPress: screen.goBack,
    onPress() {
      ModalAlert({ type: ModalType.onlyOne, content: inUse });
      void StorageHelper.set(KEY, ACCEPTED);
    },
  });
}
