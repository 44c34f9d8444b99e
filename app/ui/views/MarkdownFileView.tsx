import { lazy, Suspense, useEffect, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { readText } from '../../native/readText';
import { theme } from '../theme';

/** Loaded with the first file, because it is large. */
const Markdown = lazy(() => import('react-native-markdown-display'));

/** A Markdown file of this phone. HTML in it is shown as text, never run. */
export function MarkdownFileView({ uri, style }: { uri: string; style?: StyleProp<ViewStyle> }) {
  const [text, setText] = useState('');
  useEffect(() => {
    readText(uri).then(setText, () => {});
    // The address of an open file never changes.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return (
    <ScrollView style={style} contentContainerStyle={{ paddingTop: 12, paddingHorizontal: 12, paddingBottom: FooterHeight }}>
      <Suspense>
        <Markdown style={styles}>{text}</Markdown>
      </Suspense>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  body: { fontSize: 15, lineHeight: 24, color: theme.color_text_paragraph },
  heading1: { marginTop: 8, fontSize: 20, lineHeight: 30, fontWeight: 'bold' },
  heading2: { marginTop: 8, fontSize: 18, lineHeight: 28, fontWeight: 'bold' },
  heading3: { marginTop: 8, fontSize: 16, lineHeight: 26, fontWeight: 'bold' },
  table: { borderColor: theme.border_color_base },
  tr: { borderColor: theme.border_color_base },
  link: { color: theme.brand_primary },
});
