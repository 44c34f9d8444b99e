import { useEffect, useEffectEvent } from 'react';
import { Item } from '../../../ui/views/AppHeaderButtons';
import { CameraMode, FaceDetectBridge } from '../faces/FaceDetectBridge';
import { FaceSignStore, type SignedLesson } from './FaceSignStore';

interface FaceSignViewProps extends SignedLesson {
  /** After children were signed in. */
  onCollectSuccess: () => unknown;
}

/** The header's button for signing in by face. The channel for the results is open as long as the button is there. */
export function FaceSignView({ scheduleId, studentGroupId, onCollectSuccess }: FaceSignViewProps) {
  const reload = useEffectEvent(onCollectSuccess);
  useEffect(() => {
    const store = new FaceSignStore({ scheduleId, studentGroupId }, () => reload());
    void store.open();
    return store.close;
  }, [scheduleId, studentGroupId]);
  return (
    <Item title="人脸签到" iconName="renlianshibie" iconSize={22} onPress={() => FaceDetectBridge.startFaceDetet(CameraMode.signIn)} />
  );
}
