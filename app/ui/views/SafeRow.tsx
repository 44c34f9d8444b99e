import { StyleSheet, Text } from 'react-native';
import { AppStore } from '../../services/AppStore';
import { theme } from '../theme';
import { ErrorBoundary } from './ErrorBoundary';

interface SafeRowProps {
  /** The record that the row shows. The row is tried again when it changes. */
  record: unknown;
  draw: () => React.ReactNode;
}

const Row = ({ draw }: Pick<SafeRowProps, 'draw'>) => draw();

const renderFailed = () => <Text style={styles.failed}>这条内容无法显示</Text>;

/** A row of a list. A record that cannot be drawn costs only its own row. */
export const SafeRow = ({ record, draw }: SafeRowProps) => (
  <ErrorBoundary name={AppStore.currentRoute?.screenName ?? ''} subject={record} fallback={renderFailed}>
    <Row draw={draw} />
  </ErrorBoundary>
);

const styles = StyleSheet.create({
  failed: { padding: theme.h_spacing_lg, textAlign: 'center', fontSize: 13, color: theme.color_text_placeholder },
});
