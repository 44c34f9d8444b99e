import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';

let entered: string;

function Position({ before = '' }) {
  const [text, setText] = useState(before);
  entered = text;
  return <TextInput accessibilityLabel="职位" maxLength={6} value={text} onChangeText={setText} />;
}

const field = () => screen.getByLabelText('职位');
const write = (text: string) => fireEvent(field(), 'change', { nativeEvent: { text } });

if (ios) {
  test('a word is written in more letters than the field takes characters', () => {
    render(<Position />);
    expect(field().props.maxLength).toBeUndefined();
    // If the app changed the text here, the input method would lose the word that it composes.
    for (const letters of ['zong jing', 'zong jing l', 'zong jing li']) {
      write(letters);
      expect(field().props.value).toBe(letters);
      expect(entered.length).toBeLessThanOrEqual(6);
    }
    write('总经理');
    expect([field().props.value, entered]).toEqual(['总经理', '总经理']);
  });

  test.each([
    ['a chosen word that is too long is cut at once', '总经理', '总经理办公室主任', '总经理办公室'],
    ['of a text that repeats itself the end is cut', '总经理', '总经理经理总经理', '总经理经理总'],
    ['in the middle of a full field nothing more is taken, and nothing lost', '总经理办公室', '总副经理办公室', '总经理办公室'],
    ['half an emoji is none', '总经理办公', '总经理办公😀', '总经理办公'],
    ['a longer text of old can be shortened', '总经理办公室主任', '总经理办公室主', '总经理办公室主'],
  ])('%s', (_case, before, written, after) => {
    render(<Position before={before} />);
    write(written);
    expect([field().props.value, entered]).toEqual([after, after]);
  });

  test('letters that nobody made a word of are cut when the field is left', () => {
    render(<Position />);
    write('Manager');
    fireEvent(field(), 'blur');
    expect([field().props.value, entered]).toEqual(['Manage', 'Manage']);
  });
} else
  test('Android’s own limit counts chosen words', () => {
    render(<Position />);
    expect(field().props.maxLength).toBe(6);
  });
