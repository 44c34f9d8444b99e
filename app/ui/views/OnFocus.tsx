import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect } from 'react';

interface OnFocusProps {
  /** Must stay the same function while the screen is open: a new one runs at once. */
  run: () => unknown;
}

function WithScreen({ run }: OnFocusProps) {
  useFocusEffect(useCallback(() => void run(), [run]));
  return null;
}

function Once({ run }: OnFocusProps) {
  useEffect(() => void run(), [run]);
  return null;
}

/** Calls `run` whenever its screen comes to the front. In a dialog, which belongs to no screen, it runs once. */
export const OnFocus = (props: OnFocusProps) => (useContext(NavigationContext) ? <WithScreen {...props} /> : <Once {...props} />);
