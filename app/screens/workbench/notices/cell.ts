import { StyleSheet } from 'react-native';

/** The buttons at the foot of a card. */
export const cell = StyleSheet.create({
  button: { flex: 1, height: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  text: { fontSize: 15, color: 'rgba(51,51,51,1)' },
});
