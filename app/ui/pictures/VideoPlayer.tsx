import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icon } from '../icons';
import { FullWindow } from '../views/FullWindow';
import { useWindowInsets } from '../window/windowInsets';

/** Plays a video over the whole screen, at once; at its end it goes back to the start. */
export function VideoPlayer({ url, onClose }: { url: string; onClose: () => void }) {
  const { top } = useWindowInsets();
  const player = useVideoPlayer(url, (created) => created.play());
  useEffect(() => {
    const listeners = [
      player.addListener('playToEnd', () => {
        player.pause();
        player.currentTime = 0;
      }),
      player.addListener('statusChange', ({ error }) => error && console.log('播放错误', error.message)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [player]);
  return (
    <FullWindow onClose={onClose} style={styles.page}>
      <VideoView player={player} nativeControls contentFit="contain" style={styles.video} />
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="返回" style={[styles.back, { top: top + 8 }]} onPress={onClose}>
        <Icon name="zuojiantou" size={26} color="#fff" />
      </TouchableOpacity>
    </FullWindow>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#000' },
  video: { flex: 1 },
  back: {
    position: 'absolute',
    left: 8,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#0006',
  },
});
