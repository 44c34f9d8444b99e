import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../theme';
import { LoadingSpinner } from './LoadingSpinner';

interface LoadingCoverProps {
  text: string;
  /** The box is drawn after so many milliseconds: most work is over by then. */
  patience: number;
  /** Whether keyboards, too, are kept from what lies below. `Layers` reads it. */
  mask: boolean;
}

/** Takes every touch from now on. */
export function LoadingCover({ text, patience }: LoadingCoverProps) {
  const [isSlow, setSlow] = useState(!patience);
  useEffect(() => {
    const timer = setTimeout(setSlow, patience, true);
    return () => clearTimeout(timer);
  }, [patience]);
  return (
    <View style={styles.cover}>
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
  box: {
    alignItems: 'center',
    minWidth: 100,
    padding: theme.v_spacing_lg,
    borderRadius: theme.radius_lg,
    backgroundColor: theme.toast_fill,
  },
  text: { fontSize: theme.font_size_subhead, color: theme.color_text_base_inverse },
});
