import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useCallback, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Time } from '../../../services/utils/Time';
import { DetailsItemView } from '../../../ui/details/DetailsItemView';
import { isStrNull } from '../../../ui/details/formatters';
import { theme } from '../../../ui/theme';
import { OnEvent } from '../../../ui/views/OnEvent';
import { SeekBar } from './SeekBar';
import { recordingAddress, SoundPlayerStore } from './SoundPlayerStore';

const Play = require('@tabler/icons-react-native/IconPlayerPlayFilled').default;
const Pause = require('@tabler/icons-react-native/IconPlayerPauseFilled').default;

interface RecordingRowsProps {
  /** Missing when the call has no recording. */
  url?: string;
  size?: number;
}

/** The recording of a call, in its detail. It is loaded whenever the screen comes to the front, and silent below other screens. */
export const RecordingRows = observer(({ url, size = 45 }: RecordingRowsProps) => {
  const [player] = useState(() => new SoundPlayerStore());
  useFocusEffect(
    useCallback(() => {
      if (url) player.open(recordingAddress(url));
      return player.release;
    }, [player, url]),
  );
  const { isPlaying, isProgressShown, currentTime, duration, play, pause, onSliderChange } = player;
  const Picture = isPlaying ? Pause : Play;
  const button = (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={isPlaying ? '暂停录音' : '播放录音'}
      style={[styles.button, { width: size, height: size, borderRadius: size / 2 }]}
      onPress={isPlaying ? pause : play}
    >
      <Picture size={size * 0.45} color="#fff" />
    </TouchableOpacity>
  );
  return (
    <>
      {/* Somebody who takes the call would hear the recording, too. */}
      <OnEvent name="SeatIsCalled" run={pause} />
      <DetailsItemView extra={url ? button : isStrNull()}>
        <Text style={[styles.label, !!url && { lineHeight: size }]}>通话录音</Text>
      </DetailsItemView>
      {isProgressShown && (
        <View style={styles.progress}>
          <SeekBar value={currentTime} max={duration} onChange={onSliderChange} />
          <Text style={styles.time}>
            {Time.formatMediaTime(currentTime)}/{duration ? Time.formatMediaTime(duration) : '--:--'}
          </Text>
        </View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  label: { fontSize: theme.font_size_subhead, lineHeight: 22, color: theme.color_text_paragraph },
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#0BA5F6' },
  progress: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_md,
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: 6,
    backgroundColor: theme.fill_base,
  },
  time: { fontSize: 13, color: theme.color_text_caption },
});
