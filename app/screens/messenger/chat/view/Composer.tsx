import { useIsFocused } from '@react-navigation/native';
import { type Ref, useCallback, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  Keyboard,
  type NativeSyntheticEvent,
  StyleSheet,
  Text,
  TextInput,
  type TextInputKeyPressEventData,
  TouchableOpacity,
  View,
} from 'react-native';
import { excessOf } from '../../../../im/serviceLimits';
import { enterSends, fitHeight, keepsFocus, putCursor } from '../../../../native/textField';
import { useBackKey } from '../../../../ui/dialogs/backKey';
import { charactersToCodes, withoutLastCharacter } from '../../../../ui/emoji/emojiCodes';
import { theme } from '../../../../ui/theme';
import { Unfinished } from '../../../../ui/views/AskToLeave';
import { useWindowInsets } from '../../../../ui/window/windowInsets';
import { EmojiPanel } from './EmojiPanel';
import { completeMention, mentionBegun, withoutBrokenMention } from './mentions';
import { MorePanel } from './MorePanel';
import { TalkButton } from './TalkButton';
import type { ChatViewProps } from './types';

const PANEL_HEIGHT = 270;
/** Of a Chinese character. */
const BYTES = 3;
/** After this time the keyboard has replaced the panel. */
const KEYBOARD_TIME = 300;

export interface ComposerHandle {
  mention(name: string): void;
  /** Closes the keyboard and the panels. */
  rest(): void;
}

interface ComposerProps {
  ref: Ref<ComposerHandle>;
  view: ChatViewProps;
  /** How much of the chat the keyboard covers. */
  covered: number;
  send(kind: string, content: unknown): Promise<unknown>;
}

type Mode = 'text' | 'voice' | 'emoji' | 'more';

export function Composer({ ref, view, covered, send }: ComposerProps) {
  const { keyboard } = useWindowInsets();
  const isFocused = useIsFocused();
  const [text, setText] = useState(view.draft);
  const [mode, setMode] = useState<Mode>('text');
  const field = useRef<TextInput>(null);
  const cursor = useRef(0);
  /** Where the cursor belongs after the app has changed the text. */
  const nextCursor = useRef<number>(undefined);
  const mentionAt = useRef(0);
  const hasSpoken = useRef(false);
  useLayoutEffect(() => fitHeight(field.current), [text, mode]);
  const moveCursor = useCallback(() => {
    if (nextCursor.current !== undefined && putCursor(field.current, nextCursor.current)) nextCursor.current = undefined;
  }, []);
  useLayoutEffect(moveCursor, [moveCursor, text]);
  const { onDraft } = view;
  useEffect(() => void onDraft(text), [onDraft, text]);

  useImperativeHandle(ref, () => ({
    mention(name) {
      nextCursor.current = mentionAt.current + name.length + 1;
      setText((last) => completeMention(last, mentionAt.current, name));
      setTimeout(() => field.current?.focus(), KEYBOARD_TIME);
    },
    rest() {
      Keyboard.dismiss();
      setMode((last) => (last === 'voice' ? last : 'text'));
    },
  }));

  const change = (typed: string) => {
    const at = view.chatType === 'group' ? mentionBegun(text, typed) : undefined;
    setText(withoutBrokenMention(text, typed));
    if (at === undefined) return;
    mentionAt.current = at;
    view.onInputAt();
  };

  const insert = (character: string) => {
    const at = Math.min(cursor.current, text.length);
    nextCursor.current = cursor.current = at + character.length;
    setText(text.slice(0, at) + character + text.slice(at));
  };

  const deleteLast = () => {
    const at = Math.min(cursor.current, text.length);
    const rest = withoutLastCharacter(text.slice(0, at));
    nextCursor.current = cursor.current = rest.length;
    setText(rest + text.slice(at));
  };

  const excess = Math.ceil(excessOf(charactersToCodes(text)) / BYTES);

  const submit = () => {
    if (!text.trim() || excess) return;
    setText('');
    cursor.current = 0;
    // If the message is refused, its text returns to the field.
    send('text', charactersToCodes(text)).catch(() => setText((last) => last || text));
  };

  const submitOnEnter = (event: NativeSyntheticEvent<TextInputKeyPressEventData>) => {
    if (!enterSends(event)) return;
    event.preventDefault();
    submit();
  };

  const turnTo = (next: Mode) => {
    const target = mode === next ? 'text' : next;
    setMode(target);
    hasSpoken.current ||= target === 'voice';
    if (target === 'text') field.current?.focus();
    else Keyboard.dismiss();
  };

  const button = (label: string, icon: React.ReactElement, onPress: () => void) => (
    <TouchableOpacity {...keepsFocus} accessibilityRole="button" accessibilityLabel={label} style={styles.button} onPress={onPress}>
      {icon}
    </TouchableOpacity>
  );

  const hasPanel = mode === 'emoji' || mode === 'more';
  // The panel has taken the keyboard's place, so the back key closes it.
  useBackKey(() => setMode('text'), hasPanel && isFocused);
  return (
    <View style={styles.composer}>
      <Unfinished when={() => !!text.trim()} />
      {excess > 0 && mode !== 'voice' && <Text style={styles.excess}>超出{excess}字，请分成几条发送</Text>}
      <View style={styles.bar}>
        {mode === 'voice'
          ? button('切换到键盘', view.keyboardIcon, () => turnTo('text'))
          : button('切换到语音', view.voiceIcon, () => turnTo('voice'))}
        {mode === 'voice' ? (
          <TalkButton recording={view} onSend={(voice) => send('voice', voice).catch(() => {})} />
        ) : (
          <TextInput
            ref={field}
            multiline
            autoFocus={hasSpoken.current && mode === 'text'}
            accessibilityLabel="消息"
            style={styles.field}
            value={text}
            onChangeText={change}
            onSelectionChange={({ nativeEvent }) => (cursor.current = nativeEvent.selection.end)}
            onKeyPress={submitOnEnter}
            onFocus={() => {
              moveCursor();
              setTimeout(() => setMode('text'), KEYBOARD_TIME);
            }}
          />
        )}
        {mode === 'emoji'
          ? button('切换到键盘', view.keyboardIcon, () => turnTo('text'))
          : button('表情', view.emojiIcon, () => turnTo('emoji'))}
        {text.trim() && mode !== 'voice' ? button('发送', view.sendIcon, submit) : button('更多', view.plusIcon, () => turnTo('more'))}
      </View>
      <View style={[styles.panel, { height: Math.max(covered, (hasPanel ? PANEL_HEIGHT : 0) + FooterHeight - keyboard) }]}>
        {mode === 'emoji' && <EmojiPanel onPick={insert} onDelete={deleteLast} />}
        {mode === 'more' && <MorePanel entries={view.panelSource} onChoose={() => setMode('text')} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  composer: { backgroundColor: '#f7f9fa', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#dde3e8' },
  bar: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: 6, paddingVertical: 7 },
  excess: { paddingTop: 7, textAlign: 'center', fontSize: 13, color: theme.brand_error },
  panel: { overflow: 'hidden', paddingBottom: FooterHeight },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  field: {
    flex: 1,
    minHeight: 40,
    maxHeight: 118,
    marginHorizontal: 2,
    paddingHorizontal: 10,
    paddingTop: 9,
    paddingBottom: 9,
    borderRadius: 8,
    backgroundColor: '#fff',
    // With a smaller font a phone's browser zooms in.
    fontSize: 16,
    lineHeight: 22,
    color: theme.color_text_base,
    textAlignVertical: 'center',
  },
});
