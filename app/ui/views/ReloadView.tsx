import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { theme } from '../theme';
import { EmptyType, EmptyView } from './EmptyView';

interface ReloadViewProps {
  text?: string;
  onReload: () => unknown;
  /** It stands in a card; otherwise it fills a page. */
  inCard?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** In place of what could not be loaded. */
export const ReloadView = ({ text = '内容没有加载出来', onReload, inCard, style }: ReloadViewProps) => (
  <EmptyView emptyType={EmptyType.EmptyTypeNoData} emptyText={text} emptyTextStyle={styles.text} inCard={inCard} style={style}>
    <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={() => void onReload()}>
      <Text style={styles.title}>重新加载</Text>
    </TouchableOpacity>
  </EmptyView>
);

const styles = StyleSheet.create({
  text: { color: theme.color_text_caption },
  button: {
    height: 36,
    justifyContent: 'center',
    marginTop: theme.v_spacing_lg,
    paddingHorizontal: 24,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: theme.brand_primary,
  },
  title: { fontSize: 15, color: theme.brand_primary },
});
