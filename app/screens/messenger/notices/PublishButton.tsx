import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { theme } from '../../../ui/theme';
import type { GroupNoticeEditStore } from './GroupNoticeEditStore';

export const PublishButton = observer(({ store: { isEmpty, publish } }: { store: GroupNoticeEditStore }) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={isEmpty}
    hitSlop={8}
    style={[styles.button, isEmpty && styles.idle]}
    onPress={publish}
  >
    <Text style={styles.text}>发布</Text>
  </TouchableOpacity>
));

const styles = StyleSheet.create({
  button: {
    height: 28,
    justifyContent: 'center',
    marginRight: theme.h_spacing_lg,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: '#1D9FFF',
  },
  idle: { backgroundColor: '#B5DCFF' },
  text: { fontSize: 15, color: '#fff' },
});
