import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../ui/icons';

const INK = 'rgba(74,74,74,1)';

function Bar({ text, onClose, children }: { text: string; onClose: () => void; children?: ReactNode }) {
  return (
    <View style={styles.bar}>
      <Text style={styles.text}>{text}</Text>
      <View style={styles.right}>
        {children}
        <TouchableOpacity accessibilityRole="button" accessibilityLabel="关闭" style={styles.close} onPress={onClose}>
          <Icon name="guanbi" size={10} color={INK} />
        </TouchableOpacity>
      </View>
    </View>
  );
}

/** Names the category whose notices are shown. */
export const FilterViewUI = ({ name, onCloseListen }: { name: string; onCloseListen: () => void }) => (
  <Bar text={`筛选条件：${name}`} onClose={onCloseListen} />
);

interface LaterHandleProps {
  onAllHandleListen: () => void;
  onCloseListen: () => void;
}

/** Stands over the notices that were put aside. */
export const LaterHandleViewUI = ({ onAllHandleListen, onCloseListen }: LaterHandleProps) => (
  <Bar text="稍后处理" onClose={onCloseListen}>
    <TouchableOpacity accessibilityRole="button" style={styles.all} onPress={onAllHandleListen}>
      <Text style={styles.text}>全部已处理</Text>
      <Icon name="tongguo" size={13} />
    </TouchableOpacity>
  </Bar>
);

const styles = StyleSheet.create({
  bar: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 23,
    backgroundColor: '#fff',
    boxShadow: '0 2px 6px #00000033',
    zIndex: 1,
  },
  text: { fontSize: 15, color: INK },
  right: { flexDirection: 'row', alignItems: 'center' },
  all: { height: 46, flexDirection: 'row', alignItems: 'center', gap: 5 },
  close: { width: 46, height: 46, alignItems: 'center', justifyContent: 'center' },
});
