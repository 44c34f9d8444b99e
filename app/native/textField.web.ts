import type { TextInput } from 'react-native';

export function followComposing(field: TextInput, onChange: (composing: boolean) => void) {
  const input = field as unknown as HTMLInputElement;
  const start = () => onChange(true);
  const end = () => onChange(false);
  input.addEventListener('compositionstart', start);
  input.addEventListener('compositionend', end);
  return () => {
    input.removeEventListener('compositionstart', start);
    input.removeEventListener('compositionend', end);
  };
}

export const keepsFocus = { onMouseDown: (event: Event) => event.preventDefault() };
