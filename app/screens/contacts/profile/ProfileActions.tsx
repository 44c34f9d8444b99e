import { Image, type ImageSourcePropType, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { theme } from '../../../ui/theme';

interface ProfileActionsProps {
  /** Missing where there is nobody to add. */
  onAddFriend?: () => void;
  onCall: () => void;
  onSendMessage: () => void;
}

export function ProfileActions({ onAddFriend, onCall, onSendMessage }: ProfileActionsProps) {
  return (
    <View style={styles.bar}>
      {onAddFriend && <Action label="添加好友" picture={require('../../../images/contact_profile_friend.png')} onPress={onAddFriend} />}
      <Action label="打电话" picture={require('../../../images/contact_profile_call.png')} onPress={onCall} />
      <Action label="发消息" picture={require('../../../images/contact_profile_msg.png')} onPress={onSendMessage} />
    </View>
  );
}

function Action({ label, picture, onPress }: { label: string; picture: ImageSourcePropType; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} style={styles.action} onPress={onPress}>
      <Image source={picture} style={styles.picture} />
      <Text style={styles.label}>{label}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingTop: 8,
    paddingBottom: 8 + FooterHeight,
    backgroundColor: theme.fill_base,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  action: { minWidth: 80, alignItems: 'center' },
  picture: { width: 30, height: 30 },
  label: { marginTop: 4, fontSize: 11, color: theme.color_text_paragraph },
});
