import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect } from 'react';

interface OnFocusProps {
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

/** Runs each time the screen around it comes to the front. What lies above all screens is in front as long as it is there. */
export const OnFocus = (props: OnFocusProps) => (useContext(NavigationContext) ? <WithScreen {...props} /> : <Once {...props} />);
