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

/** Browsers report when a word is finished, see `followComposing`. */
export const isUnchosen = (_text: string) => false;

export const keepsFocus = { onMouseDown: (event: Event) => event.preventDefault() };

export function fitHeight(field: TextInput | null) {
  if (!field) return;
  const area = field as unknown as HTMLTextAreaElement;
  area.style.height = '0';
  area.style.height = `${area.scrollHeight}px`;
}

/** Moves the cursor, which a browser puts at the start when the app changes the text. Returns false while the field has no focus. */
export function putCursor(field: TextInput | null, at: number) {
  const area = field as unknown as HTMLTextAreaElement | null;
  if (document.activeElement !== area) return false;
  area!.setSelectionRange(at, at);
  return true;
}

const hasKeyboard = window.matchMedia('(hover: hover) and (pointer: fine)').matches;

/** With a hardware keyboard Enter sends the text, and Shift+Enter starts a new line. */
export function enterSends({ nativeEvent }: { nativeEvent: object }) {
  const { key, shiftKey, isComposing } = nativeEvent as KeyboardEvent;
  return hasKeyboard && key === 'Enter' && !shiftKey && !isComposing;
}

export const isTyping = () => ['INPUT', 'TEXTAREA'].includes(document.activeElement?.tagName ?? '');
