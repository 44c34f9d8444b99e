import { Button } from '@ant-design/react-native';
import { StyleSheet, Text, View } from 'react-native';
import type { Conversation } from '../../../im/Conversation';
import { isOwner } from '../../../im/groupRoles';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { theme } from '../../../ui/theme';

interface QuitButtonsProps {
  group: Conversation;
  onQuit: () => void;
  onDissolve: () => void;
}

const QUIT = '退出群聊后将无法继续收到该群聊的消息，确定继续';
const DISSOLVE = '解散该群后，所有成员将失去和群友的联系，同时该群的聊天图片，文件也将被删除';

/** The buttons to leave and to dissolve a group. Both ask for confirmation. */
export function QuitButtons({ group, onQuit, onDissolve }: QuitButtonsProps) {
  return (
    <View style={styles.buttons}>
      <Button onPress={() => ModalAlert({ title: '退出群聊', content: QUIT, confirmStr: '退出', onPress: onQuit })}>
        <Text style={styles.text}>退出群聊</Text>
      </Button>
      {isOwner(group) && (
        <Button onPress={() => ModalAlert({ title: '解散该群', content: DISSOLVE, confirmStr: '解散该群', onPress: onDissolve })}>
          <Text style={styles.text}>解散该群</Text>
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: theme.v_spacing_lg, padding: theme.h_spacing_lg, paddingBottom: theme.v_spacing_xl + FooterHeight },
  text: { fontSize: 17, color: theme.brand_error },
});
