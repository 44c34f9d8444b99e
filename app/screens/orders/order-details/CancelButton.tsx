import { Picker } from '@ant-design/react-native';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { useWheel } from '../../../ui/wheels/useWheel';
import { cancelReasons } from './MyOrderDetailStore';

const reasons = cancelReasons.map((label, value) => ({ label, value }));
/** The wheel begins at "我不想报名了". */
const LIKELIEST = [2];

/** Asks the user for a reason, and hands it to `onCancel`. */
export function CancelButton({ onCancel }: { onCancel: (reason: string) => void }) {
  const { wheel, isMounted, open } = useWheel();
  return (
    <>
      {isMounted && (
        <Picker {...wheel} data={reasons} cols={1} value={LIKELIEST} onOk={([chosen]) => onCancel(cancelReasons[Number(chosen)])} />
      )}
      <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={open}>
        <Text style={styles.text}>取消订单</Text>
      </TouchableOpacity>
    </>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 15, color: '#fff' } });
