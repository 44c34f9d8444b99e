import { StyleSheet, Text } from 'react-native';

/** Whether more lessons can be planned. */
export const SchedulingState = ({ isOpen }: { isOpen: boolean }) => (
  <Text style={[styles.text, isOpen && styles.open]}>{isOpen ? '可排课' : '不可排课'}</Text>
);

const styles = StyleSheet.create({
  text: { marginLeft: 10, fontSize: 13, color: '#F5A623' },
  open: { color: '#5FC329' },
});
