import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { HEADER_HEIGHT, theme } from '../theme';
import { LoadingSpinner } from './LoadingSpinner';

interface LoadingCoverProps {
  text: string;
  /** The box is drawn after so many milliseconds: most work is over by then. */
  patience: number;
  /** Whether keyboards, too, are kept from what lies below. `Layers` reads it. */
  mask: boolean;
  /** iPhones have no back key: with this the arrow in the header's corner goes on leading back. */
  onBack?: () => void;
}

/** Takes every touch from now on. */
export function LoadingCover({ text, patience, onBack }: LoadingCoverProps) {
  const [isSlow, setSlow] = useState(!patience);
  useEffect(() => {
    const timer = setTimeout(setSlow, patience, true);
    return () => clearTimeout(timer);
  }, [patience]);
  return (
    <View style={styles.cover}>
      {onBack && <Pressable accessibilityRole="button" accessibilityLabel="返回" style={styles.back} onPress={onBack} />}
      {isSlow && (
        <View style={styles.box}>
          <LoadingSpinner />
          <Text style={styles.text}>{text}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', top: containerMarginTop, left: 0, width: 60, height: HEADER_HEIGHT },
  box: {
    alignItems: 'center',
    minWidth: 100,
    padding: theme.v_spacing_lg,
    borderRadius: theme.radius_lg,
    backgroundColor: theme.toast_fill,
  },
  text: { fontSize: theme.font_size_subhead, color: theme.color_text_base_inverse },
});
