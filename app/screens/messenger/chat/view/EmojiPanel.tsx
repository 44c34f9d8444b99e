import { memo } from 'react';
import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { keepsFocus } from '../../../../native/textField';
import { emojis } from '../../../../ui/emoji/emojis';
import { theme } from '../../../../ui/theme';

const IconBackspace = require('@tabler/icons-react-native/IconBackspace').default;

interface EmojiPanelProps {
  onPick(character: string): void;
  onDelete(): void;
}

export const EmojiPanel = memo(function EmojiPanel({ onPick, onDelete }: EmojiPanelProps) {
  return (
    <View {...keepsFocus} style={styles.panel}>
      <ScrollView contentContainerStyle={styles.grid}>
        {emojis.map(({ code, character, label, picture }) => (
          <TouchableOpacity
            key={code}
            accessibilityRole="button"
            accessibilityLabel={label}
            style={styles.cell}
            onPress={() => onPick(character)}
          >
            <Image source={picture} style={styles.emoji} />
          </TouchableOpacity>
        ))}
      </ScrollView>
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="删除" style={styles.delete} onPress={onDelete}>
        <IconBackspace size={24} color={theme.color_text_base} strokeWidth={1.5} />
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8, paddingTop: 8, paddingBottom: 60 },
  cell: { width: `${100 / 8}%`, height: 44, alignItems: 'center', justifyContent: 'center' },
  emoji: { width: 30, height: 30 },
  delete: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    width: 56,
    height: 40,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
    boxShadow: '0 1px 5px #00000026',
  },
});
