import { View } from 'react-native';
import { theme } from '../theme';

/** Between two groups of rows. */
export function GreySpacer() {
  return <View style={{ height: theme.v_spacing_md, backgroundColor: theme.fill_body }} />;
}
