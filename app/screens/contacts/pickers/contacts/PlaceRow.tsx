import { Image, type ImageSourcePropType, StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { Icon } from '../../../../ui/icons';
import { theme } from '../../../../ui/theme';

interface PlaceRowProps {
  picture: ImageSourcePropType;
  title: string;
  /** Unfolds what belongs to it below the row, instead of opening a screen. */
  expanded?: boolean;
  onPress: () => void;
}

/** A place where people can be found. */
export function PlaceRow({ picture, title, expanded, onPress }: PlaceRowProps) {
  return (
    <TouchableHighlight
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-expanded={expanded}
      underlayColor={theme.fill_tap}
      onPress={onPress}
    >
      <View style={styles.row}>
        <Image source={picture} style={styles.picture} />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {expanded ? (
          <Icon name="xialajiantou1" size={18} color="#D4D4D4" />
        ) : (
          <Icon name="youjiantou" size={12} color={theme.color_icon_base} />
        )}
      </View>
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 65,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_lg,
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  picture: { width: 40, height: 40, borderRadius: 20 },
  title: { flex: 1, fontSize: theme.font_size_heading, color: theme.color_text_base },
});
