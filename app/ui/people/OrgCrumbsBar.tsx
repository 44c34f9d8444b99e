import { useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { theme } from '../theme';

interface OrgCrumbsBarProps {
  /** Names of the open levels, the first one first. */
  crumbs: string[];
  /** Drawn after each level except the last. */
  separator: string;
  /** Called with the number of levels to close. */
  onGoBack: (levels: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** The names of the open levels of a tree, scrolled to the last one. */
export function OrgCrumbsBar({ crumbs, separator, onGoBack, style }: OrgCrumbsBarProps) {
  const bar = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={bar}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.bar, style]}
      contentContainerStyle={styles.content}
      onContentSizeChange={() => bar.current?.scrollToEnd({ animated: false })}
    >
      {crumbs.map((name, index) => {
        const above = crumbs.length - 1 - index;
        return above ? (
          <Text key={index} accessibilityRole="button" style={styles.crumb} onPress={() => onGoBack(above)}>
            {name + separator}
          </Text>
        ) : (
          <Text key={index} style={[styles.crumb, styles.current]}>
            {name}{' '}
          </Text>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, backgroundColor: theme.fill_base },
  content: { paddingHorizontal: 20, paddingVertical: theme.v_spacing_md },
  crumb: { fontSize: 17, lineHeight: 24, color: theme.color_text_base },
  current: { color: theme.color_link },
});
