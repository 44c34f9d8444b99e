import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';

export const RESULT_HEIGHT = 70;

interface ResultRowProps {
  avatar?: string;
  /** The name shown by an avatar without a picture. */
  initials: string;
  title: ReactNode;
  brief?: ReactNode;
  time?: string;
  /** At the right, below the time. */
  mark?: ReactNode;
  onPress: () => void;
}

/** A search result in two lines. */
export const ResultRow = ({ avatar, initials, title, brief, time, mark, onPress }: ResultRowProps) => (
  <TouchableHighlight accessibilityRole="button" underlayColor={theme.fill_tap} onPress={onPress}>
    <View style={styles.row}>
      <AvatarView uri={avatar} name={initials} size={45} inThumb />
      <View style={styles.body}>
        <View style={styles.words}>
          {title}
          {brief}
        </View>
        <View style={[styles.state, !!time && styles.atTop]}>
          {!!time && <Text style={styles.time}>{time}</Text>}
          {mark}
        </View>
      </View>
    </View>
  </TouchableHighlight>
);

export const resultText = StyleSheet.create({
  title: { fontSize: 16, lineHeight: 22, color: theme.color_text_base },
  brief: { fontSize: 13, lineHeight: 18, color: theme.color_text_caption },
});

const styles = StyleSheet.create({
  row: {
    height: RESULT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
  },
  body: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_md,
    paddingRight: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  words: { flex: 1, gap: 3 },
  state: { alignItems: 'flex-end', gap: 3 },
  atTop: { height: '100%', paddingTop: 13 },
  time: { fontSize: 12, lineHeight: 20, color: theme.color_text_placeholder },
});
