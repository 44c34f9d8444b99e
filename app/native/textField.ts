import type { TextInput } from 'react-native';

/** Reports when an input method starts and ends composing a word in this field. Phones don't report it. */
export function followComposing(_field: TextInput, _onChange: (composing: boolean) => void) {
  return () => {};
}

/** What input methods write before the user chooses a word: letters, phonetic signs or strokes. */
const UNCHOSEN = /[A-Za-z'’\u2006➀-➓ㄅ-ㄯ丨丿丶乛]$/;

/** Whether a text may end with an unfinished word that will become shorter: 总经理 begins as "zong jing li". */
export const isUnchosen = (text: string) => UNCHOSEN.test(text);

/** Properties for buttons beside a field: pressing them leaves the focus in the field. Phones need none. */
export const keepsFocus: object = {};

/** On phones multiline fields grow by themselves. */
export function fitHeight(_field: TextInput | null) {}

/** Phones keep the cursor behind a text that the app inserts. */
export const putCursor = (_field: TextInput | null, _at: number) => true;

/** On phones the Enter key starts a new line. */
export const enterSends = (_event: { nativeEvent: { key: string } }) => false;

/** Whether a text field has the focus. Phones keep it there while something covers the field. */
export const isTyping = () => false;
