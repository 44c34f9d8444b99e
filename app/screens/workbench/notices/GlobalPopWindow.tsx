import { LinearGradient } from 'expo-linear-gradient';
import { Cloud } from 'leancloud-storage/core';
import { useEffect } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { screenInFront } from '../../../navigation/NavigationService';
import { AppStore, type PopWindowContent } from '../../../services/AppStore';

const SHOWN_FOR = 3000;
const HEIGHT = 80;

const hide = () => AppStore.setIsShowGlobalPopWindow(false);

async function checkDetail() {
  const { conversationId, messageId } = AppStore.globalPopWindowContent;
  const { navigate } = screenInFront();
  const conversation = await ConversationUtils.getConversationById(conversationId);
  hide();
  if (!conversation) return;
  conversation.read().catch(() => {});
  navigate('OrgMessageListScreen', { conversation, messageId });
  Cloud.run('closeRemindWindow', { userId: userInfo!.userId }).catch(() => {});
}

/** Reminds of a notice, above every screen. */
export function GlobalPopWindow({ laterContent }: { laterContent: PopWindowContent }) {
  const { top } = useSafeAreaInsets();
  useEffect(() => {
    const timer = setTimeout(hide, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View accessibilityRole="alert" style={[styles.bar, { height: HEIGHT + top, paddingTop: top }]}>
      <Text numberOfLines={2} style={styles.text}>
        {laterContent.laterContent}
      </Text>
      <TouchableOpacity accessibilityRole="button" onPress={() => void checkDetail().catch(() => {})}>
        <LinearGradient colors={['#B4F148', '#82D639']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.button}>
          <Text style={styles.buttonText}>查看详情</Text>
        </LinearGradient>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 15,
    backgroundColor: '#fff',
    boxShadow: '0 2px 8px #00000026',
  },
  text: { flex: 1, fontSize: 14, lineHeight: 28, color: '#333333' },
  button: { width: 80, height: 25, borderRadius: 12.5, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 12, color: '#fff' },
});
