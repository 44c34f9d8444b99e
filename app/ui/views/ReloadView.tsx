import { Button } from '@ant-design/react-native';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '../theme';
import { EmptyView } from './EmptyView';

interface ReloadViewProps {
  text: string;
  onReload: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** In place of what could not be loaded. */
export const ReloadView = ({ text, onReload, style }: ReloadViewProps) => (
  <>
    <EmptyView emptyText={text} style={style} />
    <Button type="primary" style={styles.button} onPress={onReload}>
      重新加载
    </Button>
  </>
);

const styles = StyleSheet.create({ button: { margin: theme.h_spacing_lg } });
