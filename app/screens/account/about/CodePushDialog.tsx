import { useState } from 'react';
import { hotUpdate } from '../../../native/hotUpdate';
import { UpdateCard } from './UpdateCard';

/** Offers the restart into a script that was downloaded. */
export function CodePushDialog() {
  const [running] = useState(hotUpdate.running);
  const [pending] = useState(hotUpdate.pending);
  return (
    <UpdateCard
      title="塔弗罗云热更新提示"
      facts={[...(running ? [`当前版本号: ${running.label}`] : []), `最新版本号: ${pending?.label ?? ''}`]}
      notes={(pending?.description ?? '').split(';').filter(Boolean)}
      action="立即更新"
      onPress={hotUpdate.allowRestart}
    />
  );
}
