import { useCallback, useEffect, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { followKeyboardTop } from '../../../../native/keyboardTop';
import { type ChatBubble, keyOf } from '../../../../stores/chatBubbles';
import { PopView } from '../../../../ui/views/PopView';
import type { UpwardListHandle } from '../../../../ui/views/UpwardList';
import { useWindowInsets } from '../../../../ui/window/windowInsets';
import { ChosenBar } from './ChosenBar';
import { Composer, type ComposerHandle } from './Composer';
import { MessageList } from './MessageList';
import type { RowActions } from './MessageRow';
import type { ChatViewProps } from './types';

const textOf = ({ type, content }: ChatBubble) => (type === 'text' ? content : '');

const payloadOf = (message: ChatBubble) => (typeof message.content === 'object' ? message.content.uri : message);

function toggled(chosen: ReadonlySet<string>, key: string) {
  const next = new Set(chosen);
  if (!next.delete(key)) next.add(key);
  return next;
}

/** A chat with its messages and the input bar. */
export function ChatView(props: ChatViewProps) {
  const { ref, voiceLoading, voicePlaying, androidHeaderHeight, containerBackgroundColor, inputCover } = props;
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  const page = useRef<View>(null);
  const list = useRef<UpwardListHandle>(null);
  const composer = useRef<ComposerHandle>(null);
  const [height, setHeight] = useState(0);
  const [keyboardTop, setKeyboardTop] = useState<number>();
  const [voiceId, setVoiceId] = useState<string>();
  const [chosen, setChosen] = useState<ReadonlySet<string>>();

  useEffect(() => followKeyboardTop(setKeyboardTop), []);
  const bottom = ios ? windowHeight : androidHeaderHeight + height;
  const { keyboard } = useWindowInsets();
  // If the whole app already makes room for the keyboard, the chat must not do it again.
  const covered = keyboardTop === undefined || keyboard ? 0 : Math.max(0, bottom - keyboardTop);

  const send = useCallback((kind: string, content: unknown) => {
    list.current?.scrollToNewest();
    // The list may be gone, because a picker can outlive its screen.
    return latest.current.sendMessage(kind, content, list.current?.fills() ?? latest.current.inverted);
  }, []);

  useImperativeHandle(ref, () => ({
    _sendMessage: send,
    _closeMultipleSelect: () => setChosen(undefined),
    _onMention: (name) => composer.current?.mention(name),
  }));

  const actions = useMemo<RowActions>(() => {
    return {
      props: () => latest.current,
      press(message) {
        if (message.type === 'voice') setVoiceId(keyOf(message));
        latest.current.onMessagePress(message.type, message.id, payloadOf(message), message);
      },
      hold(message, bounds) {
        const { setPopItems, userProfile } = latest.current;
        const items = setPopItems(message.type, message.targetId === userProfile.id, textOf(message), message);
        if (items.length) page.current?.measureInWindow((_, top) => PopView.show(bounds, items, { top }));
      },
      pressRow(message) {
        composer.current?.rest();
        setChosen((last) => last && toggled(last, keyOf(message)));
      },
      holdRow(message) {
        composer.current?.rest();
        latest.current.changeHeaderLeft();
        setChosen(new Set([keyOf(message)]));
      },
    };
  }, []);

  useEffect(() => {
    if (inputCover) composer.current?.rest();
  }, [inputCover]);

  return (
    <View
      ref={page}
      style={[styles.page, { backgroundColor: containerBackgroundColor }]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <MessageList
        ref={list}
        view={props}
        actions={actions}
        voice={{ id: voiceId, state: voiceLoading ? 'loading' : voicePlaying ? 'playing' : undefined }}
        chosen={chosen}
        onDrag={() => composer.current?.rest()}
      />
      {chosen && <ChosenBar messages={props.messageList} chosen={chosen} />}
      {!chosen && inputCover}
      <View style={Boolean(chosen || inputCover) && styles.hidden}>
        <Composer ref={composer} view={props} covered={covered} send={send} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, hidden: { display: 'none' } });
