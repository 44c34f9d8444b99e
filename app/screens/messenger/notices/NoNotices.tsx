import { Button } from '@ant-design/react-native';
import { StyleSheet, Text, View } from 'react-native';
import { Notice } from '../../../images/empty/Notice';
import { theme } from '../../../ui/theme';

/** Shown while there are no notices. It explains them, and has a button for those who may publish. */
export function NoNotices({ onPublish }: { onPublish?: () => void }) {
  return (
    <View style={styles.page}>
      <Notice width={150} height={118} />
      <Text style={styles.title}>暂无群公告</Text>
      <Text style={styles.text}>群公告可用于发布群规、群通知等信息</Text>
      {onPublish && (
        <Button type="ghost" style={styles.button} onPress={onPublish}>
          发布公告
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: 110, backgroundColor: theme.fill_base },
  title: { marginTop: theme.v_spacing_lg, fontSize: 16, color: theme.color_text_base },
  text: { marginTop: theme.v_spacing_md, fontSize: 13, color: theme.color_text_caption },
  button: { width: 150, marginTop: theme.v_spacing_xl },
});
