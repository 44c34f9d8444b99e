import { memo, type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { type ContentEntry, ContentItem } from './ContentItem';

/** The number of entries that are shown even when the rest is folded. */
const ALWAYS_SHOWN = 4;

/** In milliseconds. */
const FADE = 100;

/** Fades what it holds in and out. What is closed is not drawn at all. */
function Fold({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [isDrawn, setDrawn] = useState(isOpen);
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: isOpen ? 1 : 0, duration: FADE, useNativeDriver: true });
    fade.start(({ finished }) => finished && setDrawn(isOpen));
    return () => fade.stop();
  }, [isOpen, opacity]);
  return isOpen || isDrawn ? <Animated.View style={{ opacity }}>{children}</Animated.View> : null;
}

interface FormContentFoldProps {
  formContentsData: ContentEntry[];
  formId: string;
  /** Shows all entries, without the button that folds them. */
  unHide?: boolean;
}

export const FormContentFold = memo(function FormContentFold({ formContentsData, formId, unHide = false }: FormContentFoldProps) {
  /** True while the fold is open. */
  const [contentFolding, updateSections] = useState(unHide);
  useEffect(() => {
    if (unHide) updateSections(true);
  }, [unHide]);

  const rows = formContentsData.map((item, index) => <ContentItem key={index} item={item} formId={formId} />);
  return (
    <View style={styles.block}>
      {rows.slice(0, ALWAYS_SHOWN)}
      <Fold isOpen={contentFolding}>{rows.slice(ALWAYS_SHOWN)}</Fold>
      {!unHide && formContentsData.length > ALWAYS_SHOWN && (
        <TouchableOpacity accessibilityRole="button" style={styles.button} hitSlop={8} onPress={() => updateSections(!contentFolding)}>
          <Text style={styles.text}>{contentFolding ? '收起' : '展开'}</Text>
          <Icon name={contentFolding ? 'shangjiantou' : 'xialajiantou1'} size={11} color={theme.color_text_caption} />
        </TouchableOpacity>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { width: '100%', paddingHorizontal: theme.h_spacing_lg, paddingVertical: 10, backgroundColor: theme.fill_base },
  button: {
    alignSelf: 'center',
    width: 80,
    height: 25,
    marginVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: theme.fill_body,
  },
  text: { marginRight: 5, fontSize: 12, color: theme.color_text_caption },
});
