import { useRef, useState } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';
import { UpwardList, type UpwardListHandle } from '../ui/views/UpwardList';

const PAGE = 15;

/** Notices, the newest at the bottom. */
export function UpwardListScreen() {
  const list = useRef<UpwardListHandle>(null);
  const [range, setRange] = useState({ first: 100 - PAGE, last: 100 });
  const notices = Array.from({ length: range.last - range.first }, (_, index) => range.first + index + 1);
  const loadOlder = async () => {
    await new Promise((resolve) => setTimeout(resolve, 300));
    setRange(({ first, last }) => ({ first: Math.max(0, first - PAGE), last }));
  };
  return (
    <View style={styles.screen}>
      <UpwardList
        ref={list}
        items={notices}
        keyOf={String}
        renderItem={(notice) => <Text style={styles.notice}>通知 {notice}</Text>}
        loadOlder={loadOlder}
      />
      <Button title="收到通知" onPress={() => setRange(({ first, last }) => ({ first, last: last + 1 }))} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  notice: { margin: 10, padding: 20, borderRadius: 10, backgroundColor: '#fff' },
});
