import { Keyboard, type KeyboardEvent } from 'react-native';

/** Tells the height in the window at which the keyboard begins; nothing while it is closed. */
export function followKeyboardTop(onChange: (top?: number) => void) {
  const move = (isOpen: boolean) => (event: KeyboardEvent) => {
    // An iPhone says beforehand how its keyboard will move: what stands on it moves along.
    if (ios) Keyboard.scheduleLayoutAnimation(event);
    onChange(isOpen ? event.endCoordinates.screenY : undefined);
  };
  const listeners = [
    Keyboard.addListener(ios ? 'keyboardWillShow' : 'keyboardDidShow', move(true)),
    Keyboard.addListener(ios ? 'keyboardWillHide' : 'keyboardDidHide', move(false)),
  ];
  return () => listeners.forEach((listener) => listener.remove());
}
