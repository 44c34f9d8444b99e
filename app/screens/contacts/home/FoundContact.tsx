import { Image, type ImageSourcePropType, StyleSheet, Text, TouchableHighlight, TouchableOpacity, View } from 'react-native';
import type { OrgMember } from '../../../services/contacts/AddressBookApi';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';

interface FoundContactProps {
  contact: OrgMember;
  /** Writes to them. */
  onPress: () => void;
  onCall: () => void;
  onOpenProfile: () => void;
}

export const FOUND_CONTACT_HEIGHT = 65;

export function FoundContact({ contact: { name, avatar, phone }, onPress, onCall, onOpenProfile }: FoundContactProps) {
  return (
    <View style={styles.row}>
      <TouchableHighlight
        accessibilityRole="button"
        accessibilityLabel={name}
        underlayColor={theme.fill_tap}
        style={styles.contact}
        onPress={onPress}
      >
        <View style={styles.person}>
          <AvatarView uri={avatar} name={name} size={40} inThumb />
          <View style={styles.text}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Text style={styles.phone}>{phone}</Text>
          </View>
        </View>
      </TouchableHighlight>
      {/* Siblings of the contact's button: an iPhone's screen reader finds no button inside another one. */}
      <Way label="打电话" picture={require('../../../images/contact_call.png')} onPress={onCall} />
      <Way label="个人信息" picture={require('../../../images/contact_profile.png')} onPress={onOpenProfile} />
    </View>
  );
}

function Way({ label, picture, onPress }: { label: string; picture: ImageSourcePropType; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} style={styles.way} onPress={onPress}>
      <Image source={picture} style={styles.picture} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    height: FOUND_CONTACT_HEIGHT,
    flexDirection: 'row',
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  contact: { flex: 1 },
  person: { height: '100%', flexDirection: 'row', alignItems: 'center', paddingLeft: theme.h_spacing_lg },
  text: { flex: 1 },
  name: { fontSize: 16, color: theme.color_text_paragraph },
  phone: { marginTop: 5, fontSize: 11, color: theme.color_text_caption },
  way: { height: '100%', justifyContent: 'center', paddingRight: 30 },
  picture: { width: 30, height: 30 },
});
