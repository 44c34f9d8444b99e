import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';

interface RequestRowProps {
  avatar?: string;
  name: string;
  /** What is asked. */
  children: ReactNode;
  /** The answer, or the buttons that give it. */
  answer: ReactNode;
  onPress?: () => void;
  onLongPress?: () => void;
}

/** Somebody's request, with what was answered. */
export function RequestRow({ avatar, name, children, answer, onPress, onLongPress }: RequestRowProps) {
  return (
    <View style={styles.row}>
      <TouchableOpacity disabled={!onPress} style={styles.person} onPress={onPress} onLongPress={onLongPress}>
        <AvatarView uri={avatar} name={name} size={40} inThumb />
        <View style={styles.text}>{children}</View>
      </TouchableOpacity>
      {answer}
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 12, marginRight: theme.h_spacing_md },
  text: { flex: 1 },
  line: {
    position: 'absolute',
    left: '16.5%',
    right: 0,
    bottom: 0,
    height: StyleSheet.hairlineWidth,
    backgroundColor: theme.border_color_base,
  },
});
