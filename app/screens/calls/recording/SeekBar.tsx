import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { draggable } from '../../../native/draggable';

interface SeekBarProps {
  value: number;
  max: number;
  onChange: (value: number) => void;
}

/** A slider that goes to where it is touched. */
export function SeekBar({ value, max, onChange }: SeekBarProps) {
  const [width, setWidth] = useState(0);
  const share = max ? Math.min(1, value / max) : 0;
  const seek = ({ nativeEvent }: GestureResponderEvent) => {
    if (!max || !width) return;
    const place = (nativeEvent.locationX - THUMB / 2) / (width - THUMB);
    onChange(Math.round(Math.min(1, Math.max(0, place)) * max));
  };
  return (
    <View
      accessibilityRole="adjustable"
      accessibilityLabel="播放进度"
      accessibilityValue={{ min: 0, max, now: value }}
      style={[styles.bar, draggable]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={seek}
      onResponderMove={seek}
    >
      <View style={styles.track} />
      <View style={[styles.track, styles.played, { width: share * (width - THUMB) }]} />
      <View style={[styles.thumb, { left: share * (width - THUMB) }]} />
    </View>
  );
}

const HEIGHT = 36;
const THUMB = 16;
const LINE = 4;
const TRACK = '#0BA5F6';

const styles = StyleSheet.create({
  // A touch is measured from the left end of the whole bar, not of one of its parts.
  bar: { flex: 1, height: HEIGHT, pointerEvents: 'box-only' },
  track: {
    position: 'absolute',
    top: (HEIGHT - LINE) / 2,
    left: THUMB / 2,
    right: THUMB / 2,
    height: LINE,
    borderRadius: LINE / 2,
    backgroundColor: '#E1E5EA',
  },
  played: { right: undefined, backgroundColor: TRACK },
  thumb: {
    position: 'absolute',
    top: (HEIGHT - THUMB) / 2,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 2,
    borderColor: TRACK,
    backgroundColor: '#fff',
  },
});
