import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../../ui/theme';

interface ControlRowProps {
  thumb?: ReactNode;
  title: string;
  brief?: string;
  /** At the right end. */
  children: ReactNode;
}

/** A row that cannot be pressed itself: the kit's would be a disabled button around its control. */
export function ControlRow({ thumb, title, brief, children }: ControlRowProps) {
  return (
    <View style={styles.row}>
      {thumb}
      <View style={styles.line}>
        <View style={styles.text}>
          <Text style={styles.title}>{title}</Text>
          {!!brief && <Text style={styles.brief}>{brief}</Text>}
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  line: {
    flex: 1,
    minHeight: theme.list_item_height,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_lg,
    paddingRight: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  text: { flex: 1 },
  title: { fontSize: theme.font_size_heading, color: theme.color_text_base },
  brief: { marginTop: theme.v_spacing_xs, fontSize: theme.font_size_base, color: theme.color_text_caption },
});
