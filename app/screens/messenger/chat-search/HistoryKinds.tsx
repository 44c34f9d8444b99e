import type { ComponentType } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import type { ChatSessionParams } from '../../../stores/ChatSessionStore';
import { theme } from '../../../ui/theme';

const IconPhoto = require('@tabler/icons-react-native/IconPhoto').default;
const IconFile = require('@tabler/icons-react-native/IconFileText').default;

interface KindProps {
  label: string;
  picture: ComponentType<{ size: number; color: string; strokeWidth: number }>;
  color: string;
  onPress: () => void;
}

const Kind = ({ label, picture: Picture, color, onPress }: KindProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.kind} onPress={onPress}>
    <View style={[styles.disc, { backgroundColor: color }]}>
      <Picture size={28} color="#fff" strokeWidth={1.75} />
    </View>
    <Text style={styles.label}>{label}</Text>
  </TouchableOpacity>
);

/** Links to the pictures, videos and files of a conversation. */
export const HistoryKinds = ({ session }: ChatSessionParams) => (
  <View style={styles.kinds}>
    <Kind label="图片" picture={IconPhoto} color="#4DB8FF" onPress={() => navigate('SearchChatHistoryImgScreen', { session })} />
    <Kind label="文件" picture={IconFile} color="#FFB547" onPress={() => navigate('SearchChatHistoryFileScreen', { session })} />
  </View>
);

const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', justifyContent: 'center', gap: 60, paddingTop: 50 },
  kind: { alignItems: 'center', gap: 10 },
  disc: { width: 60, height: 60, borderRadius: 30, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 14, color: theme.color_text_paragraph },
});
