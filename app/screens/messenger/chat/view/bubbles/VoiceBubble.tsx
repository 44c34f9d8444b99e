import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

const SHORTEST = 68;
const LONGEST = 210;
const LONGEST_SECONDS = 60;
const FRAME = 350;

const WAVES = ['M4 9.2a1 1 0 0 1 0 1.6z', 'M7 6.5a5 5 0 0 1 0 7', 'M10 3.6a9 9 0 0 1 0 12.8'];

export type VoiceState = 'loading' | 'playing' | undefined;

function voiceWidth(seconds: number) {
  return SHORTEST + ((LONGEST - SHORTEST) * Math.min(seconds, LONGEST_SECONDS)) / LONGEST_SECONDS;
}

function Waves({ isPlaying, color }: { isPlaying: boolean; color: string }) {
  const [frame, setFrame] = useState(2);
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => setFrame((last) => (last + 1) % WAVES.length), FRAME);
    return () => {
      clearInterval(timer);
      setFrame(2);
    };
  }, [isPlaying]);
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20">
      {WAVES.slice(0, frame + 1).map((path) => (
        <Path key={path} d={path} stroke={color} strokeWidth={1.8} strokeLinecap="round" fill="none" />
      ))}
    </Svg>
  );
}

interface VoiceBubbleProps {
  length: number;
  state: VoiceState;
  isOwn: boolean;
  textStyle: { color?: string };
  loadingColor?: string;
}

/** The longer the message, the wider the bubble. */
export function VoiceBubble({ length, state, isOwn, textStyle, loadingColor }: VoiceBubbleProps) {
  return (
    <View style={[styles.voice, isOwn && styles.own, { width: voiceWidth(length) }]}>
      <View style={isOwn && styles.mirrored}>
        {state === 'loading' ? (
          <ActivityIndicator size={20} color={loadingColor} />
        ) : (
          <Waves isPlaying={state === 'playing'} color={textStyle.color ?? '#4a4a4a'} />
        )}
      </View>
      <Text style={textStyle}>{Math.max(1, length)}″</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  voice: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 40, paddingHorizontal: 10 },
  own: { flexDirection: 'row-reverse' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
