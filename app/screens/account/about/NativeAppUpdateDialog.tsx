import { useState } from 'react';
import { mustDeleteApp, updater } from '../../../services/updates/updater';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { UpdateCard } from './UpdateCard';

function takeUpdate() {
  if (!mustDeleteApp(updater.getInfoValue())) return updater.linkToBrowser();
  ModalAlert({
    content: '因版本冲突，需要您先卸载app，重新下载塔弗罗云app',
    confirmStr: '同意',
    onPress: () => updater.linkToBrowser(),
  });
}

/** Offers the newest native package. */
export function NativeAppUpdateDialog() {
  const [record] = useState(() => updater.getInfoValue()!);
  const code = Number(record.versionCode);
  return (
    <UpdateCard
      title="塔弗罗云最新版下载"
      facts={[
        `当前版本号: ${DeviceInfo.version}`,
        `最新版本号: ${record.versionName}`,
        ...(code && code !== Number(DeviceInfo.buildNumber) ? [`版本编号: ${code}`] : []),
      ]}
      notes={(record.releaseInfo ?? '').split('#').filter(Boolean)}
      action="立即体验"
      onPress={takeUpdate}
    />
  );
}
