import { useMemo } from 'react';
import { StyleSheet, TouchableHighlight } from 'react-native';
import type { Conversation } from '../../../im/Conversation';
import type { MessageRow as Message } from '../../../im/store/rows';
import { theme } from '../../../ui/theme';
import { FlatList } from '../../../ui/views/FlatList';
import { HighlightText } from '../../../ui/views/HighlightText';
import { lineAround, messageText } from './messageLine';
import { MessageRow } from './MessageRow';
import { ResultTitle } from './ResultList';
import { sendersOf } from './senders';

interface FoundMessagesProps {
  conversation: Conversation;
  messages: readonly Message[];
  searchString: string;
  /** The conversation that the messages belong to. */
  name?: string;
  onPress: (message: Message) => void;
}

/** Messages of one conversation, each on one line. */
export function FoundMessages({ conversation, messages, searchString, name, onPress }: FoundMessagesProps) {
  const senderOf = useMemo(() => sendersOf(conversation), [conversation]);
  const renderItem = ({ item }: { item: Message }) => (
    <TouchableHighlight accessibilityRole="button" underlayColor={theme.fill_tap} onPress={() => onPress(item)}>
      <MessageRow sender={senderOf(item.from)} timestamp={item.timestamp}>
        <HighlightText
          text={lineAround(messageText(item, conversation.memberInfo), searchString)}
          keyWords={searchString}
          TextStyle={styles.text}
        />
      </MessageRow>
    </TouchableHighlight>
  );
  return (
    <FlatList
      data={messages}
      renderItem={renderItem}
      initialNumToRender={15}
      windowSize={7}
      ListHeaderComponent={name && messages.length ? <ResultTitle suffix="”的记录">{`“${name}`}</ResultTitle> : null}
      automaticallyAdjustKeyboardInsets
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: FooterHeight },
  text: { fontSize: 15, lineHeight: 21, color: theme.color_text_base },
});
