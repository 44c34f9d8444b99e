import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/** Runs each time the screen around it comes to the front. */
export function OnFocus({ run }: { run: () => unknown }) {
  useFocusEffect(useCallback(() => void run(), [run]));
  return null;
}
