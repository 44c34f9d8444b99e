import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '../../../../../ui/icons';
import { theme } from '../../../../../ui/theme';

const IconSpeakerphone = require('@tabler/icons-react-native/IconSpeakerphone').default;

/** A group notice. Pressing it opens the whole text. */
export function NoticeBubble({ text }: { text: string }) {
  return (
    <View style={styles.notice}>
      <View style={styles.head}>
        <IconSpeakerphone size={18} color={theme.brand_primary} strokeWidth={1.75} />
        <Text style={styles.title}>群公告</Text>
        <Icon name="youjiantou" size={14} color={theme.color_text_caption} />
      </View>
      <Text style={styles.text} numberOfLines={4}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { width: 230, paddingHorizontal: 12, paddingVertical: 10, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1, fontSize: 14, fontWeight: '500', color: theme.color_text_base },
  text: { fontSize: 14, lineHeight: 20, color: '#4a4a4a' },
});
