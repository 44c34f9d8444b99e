import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { MemberInfo } from '../../../im/messages';
import { Time } from '../../../services/utils';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';

interface MessageRowProps {
  sender: MemberInfo;
  timestamp: number;
  /** The text shown. */
  children: ReactNode;
  /** True for the message that was searched for. */
  isMarked?: boolean;
}

/** A message in a list outside its chat. */
export const MessageRow = ({ sender: { avatar, name }, timestamp, children, isMarked }: MessageRowProps) => (
  <View aria-current={isMarked} style={[styles.row, isMarked && styles.marked]}>
    <AvatarView uri={avatar} name={name} size={38} inThumb />
    <View style={styles.body}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.time}>{Time.getRelativeTime(timestamp)}</Text>
      </View>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: theme.h_spacing_lg, paddingTop: 13, backgroundColor: theme.fill_base },
  marked: { backgroundColor: '#E8F6FF' },
  body: {
    flex: 1,
    gap: 3,
    paddingRight: theme.h_spacing_lg,
    paddingBottom: 13,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: theme.h_spacing_md },
  name: { flex: 1, fontSize: 13, lineHeight: 18, color: theme.color_text_caption },
  time: { fontSize: 12, lineHeight: 18, color: theme.color_text_placeholder },
});
