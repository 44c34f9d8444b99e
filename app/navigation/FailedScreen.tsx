import { Button } from '@ant-design/react-native';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../ui/theme';
import { goBack } from './NavigationService';

export function FailedScreen({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.page}>
      <Text style={styles.text}>页面出错了</Text>
      <Button type="primary" onPress={onRetry}>
        重试
      </Button>
      <Button type="ghost" onPress={goBack}>
        返回
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: theme.v_spacing_lg, padding: theme.h_spacing_lg * 2, backgroundColor: theme.fill_base },
  text: { textAlign: 'center', fontSize: theme.font_size_heading, color: theme.color_text_caption, marginBottom: theme.v_spacing_lg },
});
