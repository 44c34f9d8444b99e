import type { TextInput } from 'react-native';

/** Tells when an input method starts and ends writing a word in this field. Phones don't say. */
export function followComposing(_field: TextInput, _onChange: (composing: boolean) => void) {
  return () => {};
}

/** What input methods write before somebody chooses a word: letters, keys, sounds or strokes. */
const UNCHOSEN = /[A-Za-z'’\u2006➀-➓ㄅ-ㄯ丨丿丶乛]$/;

/** Whether a text may end with a word that is still to become a shorter one: 总经理 begins as "zong jing li". */
export const isUnchosen = (text: string) => UNCHOSEN.test(text);

/** For what stands beside a field: pressing it leaves the cursor in the field. On phones it always does. */
export const keepsFocus: object = {};

/** A field of several lines grows by itself. */
export function fitHeight(_field: TextInput | null) {}

/** On a phone the key begins a new line. */
export const enterSends = (_event: { nativeEvent: { key: string } }) => false;
