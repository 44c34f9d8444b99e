import { Image, StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { theme } from '../../../ui/theme';

/** A group chat with the number of its members. */
export function GroupRow({ name, size, onPress }: { name: string; size: number; onPress: () => void }) {
  return (
    <TouchableHighlight accessibilityRole="button" accessibilityLabel={name} underlayColor={theme.fill_tap} onPress={onPress}>
      <View style={styles.row}>
        <Image source={require('../../../images/group_avatar.png')} style={styles.picture} />
        <View style={styles.text}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.size}>{size}人</Text>
        </View>
      </View>
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({
  row: { height: 72, flexDirection: 'row', alignItems: 'center', paddingLeft: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  picture: { width: 45, height: 45, borderRadius: 22.5, marginRight: theme.h_spacing_lg },
  text: {
    flex: 1,
    height: '100%',
    justifyContent: 'center',
    paddingRight: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  name: { fontSize: theme.font_size_heading, color: theme.color_text_base },
  size: { marginTop: 3, fontSize: theme.font_size_base, color: theme.color_text_caption },
});
