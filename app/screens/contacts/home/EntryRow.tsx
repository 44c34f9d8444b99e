import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { ListThumb } from '../../../ui/views/ListThumb';

interface EntryRowProps {
  picture: ImageSourcePropType;
  title: string;
  extra?: ReactNode;
  last?: boolean;
  onPress: () => void;
}

/** One way on from the contacts home. */
export function EntryRow({ picture, title, extra, last, onPress }: EntryRowProps) {
  return (
    <TouchableHighlight accessibilityRole="button" accessibilityLabel={title} underlayColor={theme.fill_tap} onPress={onPress}>
      <View style={styles.row}>
        <ListThumb source={picture} width={40} height={40} />
        <View style={[styles.line, last && styles.last]}>
          <Text style={styles.title}>{title}</Text>
          {extra}
          <Icon name="youjiantou" size={12} color={theme.color_icon_base} />
        </View>
      </View>
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  line: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 80,
    paddingRight: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  last: { borderBottomWidth: 0 },
  title: { flex: 1, fontSize: theme.font_size_heading, color: theme.color_text_base },
});
