import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../../ui/icons';

const PATIENCE = 500;
const FINGER = { top: 10, bottom: 10, left: 10, right: 10 };

/** The spinner appears only after a while, because most messages arrive at once. */
function Sending() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.mark}>{isLate && <ActivityIndicator size={16} color="#9aa5af" accessibilityLabel="发送中" />}</View>;
}

interface SendMarkProps {
  status: number;
  isRead?: boolean;
  onResend(): void;
}

/** The status of the user's own message. */
export function SendMark({ status, isRead, onResend }: SendMarkProps) {
  if (status === 0) return <Sending />;
  if (status < 0)
    return (
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="发送失败，重新发送" hitSlop={FINGER} onPress={onResend}>
        <Icon name="gantan" size={20} color="#ff5a5f" />
      </TouchableOpacity>
    );
  return isRead === undefined ? null : <Text style={styles.read}>{isRead ? '已读' : '未读'}</Text>;
}

const styles = StyleSheet.create({
  mark: { flexShrink: 0, width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  read: { flexShrink: 0, fontSize: 11, lineHeight: 16, color: '#9aa5af' },
});
