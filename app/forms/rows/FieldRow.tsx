import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldError, FieldFrame } from '../../ui/rows/FieldParts';

interface FieldRowProps {
  children: ReactNode;
  error?: string[];
  last?: boolean;
  /** Label and input stand in one row. */
  isInput?: boolean;
}

export function FieldRow({ children, error, last, isInput }: FieldRowProps) {
  return (
    <FieldFrame last={last}>
      <View style={isInput && styles.row}>{children}</View>
      <FieldError messages={error} />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
