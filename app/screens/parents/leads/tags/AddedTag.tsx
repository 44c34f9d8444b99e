import { useRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, type View } from 'react-native';
import { PopView } from '../../../../ui/views/PopView';

/** A remark tag, which a small menu above it deletes. */
export function AddedTag({ name, onDelete }: { name: string; onDelete: () => void }) {
  const tag = useRef<View>(null);
  const items = [{ title: <Text style={styles.delete}>删除</Text>, onPress: onDelete }];
  const ask = () => tag.current!.measureInWindow((x, y, width, height) => PopView.show({ x, y, width, height }, items));
  return (
    <TouchableOpacity ref={tag} accessibilityRole="button" hitSlop={5} style={styles.tag} onPress={ask}>
      <Text style={styles.name}>{name}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tag: { height: 26, borderRadius: 13, borderWidth: 1, borderColor: '#17AAFF', paddingHorizontal: 12, justifyContent: 'center' },
  name: { fontSize: 12, color: '#17AAFF' },
  delete: { fontSize: 14, color: '#fff' },
});
