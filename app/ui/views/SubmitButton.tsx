import { Button } from '@ant-design/react-native';
import { StyleSheet } from 'react-native';
import { theme } from '../theme';

interface SubmitButtonProps {
  title: string;
  /** Red, for what deletes. */
  type?: 'primary' | 'warning';
  onPress: () => unknown;
}

/** Under a form. */
export const SubmitButton = ({ title, type = 'primary', onPress }: SubmitButtonProps) => (
  <Button type={type} style={styles.button} onPress={() => void onPress()}>
    {title}
  </Button>
);

const styles = StyleSheet.create({ button: { marginHorizontal: theme.h_spacing_lg, marginTop: 30 } });
