import { Toast } from '@ant-design/react-native';
import { useEffect, useRef, useState } from 'react';
import { AppState, type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import { holdable } from '../../../../native/holdable';
import { dropRecording } from '../../../../native/recordings';
import { theme } from '../../../../ui/theme';
import { Unfinished } from '../../../../ui/views/AskToLeave';
import { RecordingSign } from './RecordingSign';
import type { VoiceContent, VoiceRecording } from './types';

/** Letting go after moving this far up discards the recording. */
const CANCEL_DISTANCE = 70;
const LONGEST = 60;

type Phase = 'idle' | 'talking' | 'cancelling';

interface Hold {
  y: number;
  isHeld: boolean;
  isRecording: boolean;
  isUp?: boolean;
}

interface TalkButtonProps {
  recording: VoiceRecording;
  onSend(voice: VoiceContent): void;
}

const tell = (text: string) => void Toast.info(text, 1.5, undefined, false);

/** Records a voice message while it is held. */
export function TalkButton({ recording, onSend }: TalkButtonProps) {
  const { audioCurrentTime, audioHandle, audioLevel } = recording;
  const [phase, setPhase] = useState<Phase>('idle');
  const start = useRef<Hold>({ y: 0, isHeld: false, isRecording: false });

  async function mayRecord() {
    if (android) await recording.requestAndroidPermission();
    return recording.checkPermission();
  }

  const begin = async ({ nativeEvent }: GestureResponderEvent) => {
    const own: Hold = { y: nativeEvent.pageY, isHeld: true, isRecording: false };
    start.current = own;
    recording.setAudioHandle(true);
    setPhase('talking');
    try {
      const isAllowed = await mayRecord();
      if (!isAllowed) throw new Error('没有麦克风权限，无法录音');
      recording.audioOnProgress();
      recording.audioOnFinish();
      // If the system asked for the permission, the user has let go of the button.
      if (own.isHeld) await recording.audioInitPath();
      // The prepared recorder is released, unless the button is held again and uses it.
      if (!own.isHeld) return void (start.current === own && (await recording.audioStopRecord()));
      own.isRecording = true;
      await recording.audioRecord();
    } catch (error) {
      own.isHeld = false;
      setPhase('idle');
      tell((error as Error).message || '无法打开麦克风');
    }
  };

  const end = async (isWanted: boolean) => {
    const { current } = start;
    if (!current.isHeld) return;
    current.isHeld = false;
    setPhase('idle');
    const voice = current.isRecording ? await recording.audioStopRecord() : undefined;
    if (isWanted && voice?.length) return onSend(voice);
    if (voice) dropRecording(voice.uri);
    if (isWanted) tell('说话时间太短');
  };

  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const { current } = start;
    current.isUp = current.y - nativeEvent.pageY > CANCEL_DISTANCE;
    if (current.isHeld) setPhase(current.isUp ? 'cancelling' : 'talking');
  };

  const latestEnd = useRef(end);
  useEffect(() => {
    latestEnd.current = end;
  });
  const isFull = phase !== 'idle' && !audioHandle && audioCurrentTime >= LONGEST;
  useEffect(() => {
    if (isFull) void latestEnd.current(true);
  }, [isFull]);
  // Stops the recording when the user leaves the app.
  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state !== 'active' && start.current.isRecording) void latestEnd.current(!start.current.isUp);
    });
    return () => listener.remove();
  }, []);
  // A notice can open another screen. The recording is sent then, as if the button had been released.
  useEffect(() => () => void latestEnd.current(!start.current.isUp), []);

  return (
    <>
      <Unfinished when={() => phase !== 'idle'} />
      <View
        {...holdable}
        accessibilityRole="button"
        accessibilityLabel="按住说话"
        style={[holdable.style, styles.button, phase !== 'idle' && styles.held]}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={begin}
        onResponderMove={move}
        onResponderRelease={() => end(!start.current.isUp)}
        // The phone takes the touch away for an incoming call or its own gestures. What was said is not lost.
        onResponderTerminate={() => end(!start.current.isUp)}
      >
        <Text style={styles.text}>{phase === 'idle' ? '按住 说话' : phase === 'talking' ? '松开 发送' : '松开 取消'}</Text>
      </View>
      {phase !== 'idle' && (
        <RecordingSign
          isCancelling={phase === 'cancelling'}
          isWaiting={audioHandle}
          secondsLeft={LONGEST - audioCurrentTime}
          level={audioLevel}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, height: 40, borderRadius: 8, backgroundColor: '#fff', alignItems: 'center', justifyContent: 'center' },
  held: { backgroundColor: '#dbe2e8' },
  text: { fontSize: 16, fontWeight: '500', color: theme.color_text_base },
});
