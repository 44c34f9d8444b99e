import { Image, StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import type { OrgEntry } from '../../services/contacts/AddressBookApi';
import { theme } from '../theme';

/** An organisation in its level of the tree; opens the next one. */
export function OrgRow({ org, onPress }: { org: OrgEntry; onPress: () => void }) {
  return (
    <TouchableHighlight accessibilityRole="button" accessibilityLabel={org.name} underlayColor={theme.fill_tap} onPress={onPress}>
      <View style={styles.row}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {org.name}
          </Text>
          <Text style={styles.count}>（{org.count ?? 0}）</Text>
          <View style={styles.next}>
            <Image source={require('../../images/contactorIcon.jpg')} style={styles.icon} />
            <Text style={styles.below}>下级</Text>
          </View>
        </View>
      </View>
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({
  row: { height: 54, paddingLeft: 20, backgroundColor: theme.fill_base },
  line: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  name: { flexShrink: 1, fontSize: 16, color: '#262626' },
  count: { fontSize: 16, color: theme.color_text_caption },
  next: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto', paddingLeft: theme.h_spacing_md },
  icon: { width: 15, height: 15, marginRight: 4 },
  below: { fontSize: 14, color: theme.brand_primary },
});
