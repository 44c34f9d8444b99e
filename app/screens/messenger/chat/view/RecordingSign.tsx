import { Portal } from '@ant-design/react-native';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '../../../../ui/icons';

const LEVELS = 8;
const COUNTDOWN = 10;

interface RecordingSignProps {
  isCancelling: boolean;
  /** The microphone is not on yet. */
  isWaiting: boolean;
  secondsLeft: number;
  /** From 0 to 8. */
  level: number;
}

function words({ isCancelling, isWaiting, secondsLeft }: RecordingSignProps) {
  if (isCancelling) return '松开手指，取消发送';
  if (isWaiting) return '正在打开麦克风';
  return secondsLeft <= COUNTDOWN ? `还可以说${secondsLeft}秒` : '手指上滑，取消发送';
}

/** Shows that the phone is recording, and the volume. */
export function RecordingSign(props: RecordingSignProps) {
  const { isCancelling, level } = props;
  return (
    <Portal>
      <View pointerEvents="none" style={styles.page}>
        <View style={styles.box}>
          <View style={styles.picture}>
            {isCancelling ? (
              <Icon name="huifu" size={52} color="#fff" />
            ) : (
              <>
                <Icon name="yuyin" size={52} color="#fff" />
                <View style={styles.levels}>
                  {Array.from({ length: LEVELS }, (_, index) => (
                    <View key={index} style={[styles.level, { width: 8 + 2 * index, opacity: index < level ? 1 : 0.2 }]} />
                  ))}
                </View>
              </>
            )}
          </View>
          <Text style={[styles.text, isCancelling && styles.cancelling]}>{words(props)}</Text>
        </View>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { width: 168, borderRadius: 14, padding: 14, alignItems: 'center', backgroundColor: '#000000b0' },
  picture: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 84, gap: 16 },
  levels: { flexDirection: 'column-reverse', gap: 3 },
  level: { height: 4, borderRadius: 2, backgroundColor: '#fff' },
  text: { fontSize: 13, lineHeight: 18, color: '#fff', paddingHorizontal: 6, paddingVertical: 3, borderRadius: 4, overflow: 'hidden' },
  cancelling: { backgroundColor: '#c0392b' },
});
