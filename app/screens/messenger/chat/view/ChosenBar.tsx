import { Toast } from '@ant-design/react-native';
import { setStringAsync } from 'expo-clipboard';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { type ChatBubble, keyOf } from '../../../../stores/chatBubbles';
import { codesToCharacters } from '../../../../ui/emoji/emojiCodes';
import { theme } from '../../../../ui/theme';

interface ChosenBarProps {
  messages: readonly ChatBubble[];
  chosen: ReadonlySet<string>;
}

/** The actions for selected messages. */
export function ChosenBar({ messages, chosen }: ChosenBarProps) {
  const copy = async () => {
    const lines = messages.flatMap((message) =>
      message.type === 'text' && chosen.has(keyOf(message)) ? `${message.chatInfo.nickName}：${codesToCharacters(message.content)}` : [],
    );
    if (!lines.length) return Toast.info('只能复制文字', 1.5, undefined, false);
    await setStringAsync(lines.join('\n'));
    Toast.success('已复制', 1.5, undefined, false);
  };
  return (
    <View style={styles.bar}>
      <Text style={styles.count}>已选择{chosen.size}条</Text>
      <TouchableOpacity accessibilityRole="button" disabled={!chosen.size} onPress={copy}>
        <Text style={[styles.copy, !chosen.size && styles.off]}>复制</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 54 + FooterHeight,
    paddingBottom: FooterHeight,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: '#f7f9fa',
  },
  count: { fontSize: 14, color: theme.color_text_caption },
  copy: { fontSize: 16, color: theme.brand_primary },
  off: { opacity: 0.4 },
});
