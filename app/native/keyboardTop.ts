import { Keyboard, type KeyboardEvent } from 'react-native';

/** Reports the keyboard's top edge within the window, or undefined while it is closed. */
export function followKeyboardTop(onChange: (top?: number) => void) {
  const move = (isOpen: boolean) => (event: KeyboardEvent) => {
    // iPhones announce the keyboard's movement, so that the views above it can move along.
    if (ios) Keyboard.scheduleLayoutAnimation(event);
    onChange(isOpen ? event.endCoordinates.screenY : undefined);
  };
  const listeners = [
    Keyboard.addListener(ios ? 'keyboardWillShow' : 'keyboardDidShow', move(true)),
    Keyboard.addListener(ios ? 'keyboardWillHide' : 'keyboardDidHide', move(false)),
  ];
  return () => listeners.forEach((listener) => listener.remove());
}
