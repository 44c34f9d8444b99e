import { StyleSheet, Text, View } from 'react-native';
import { fileIcon } from '../../../../../ui/files/fileIcon';
import { getFileSize } from '../../../../../ui/files/fileSize';
import { Icon } from '../../../../../ui/icons';
import { theme } from '../../../../../ui/theme';

export function FileBubble({ fileName, size }: { fileName: string; size: number }) {
  return (
    <View style={styles.file}>
      <View style={styles.words}>
        <Text style={styles.name} numberOfLines={2} ellipsizeMode="middle">
          {fileName}
        </Text>
        <Text style={styles.size}>{getFileSize(size)}</Text>
      </View>
      <Icon name={fileIcon(fileName)} size={38} />
    </View>
  );
}

const styles = StyleSheet.create({
  file: { flexDirection: 'row', alignItems: 'center', width: 220, padding: 12, gap: 10 },
  words: { flex: 1, gap: 4 },
  name: { fontSize: 14, lineHeight: 19, color: theme.color_text_base },
  size: { fontSize: 12, color: theme.color_text_caption },
});
