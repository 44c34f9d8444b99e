import { Text } from 'react-native';
import { ConversationUtils } from '../../../im/ConversationUtils';
import type { ChatHistoryEntry } from '../../../im/store/search';
import { Time } from '../../../services/utils';
import { HighlightText } from '../../../ui/views/HighlightText';
import { lineAround, messageText } from './messageLine';
import { ResultRow, resultText } from './ResultRow';

interface HistoryRowProps {
  entry: ChatHistoryEntry;
  searchString: string;
  onPress: (entry: ChatHistoryEntry) => void;
}

/** A conversation with matching messages. Shows the message if there is one, else their number. */
export function HistoryRow({ entry, searchString, onPress }: HistoryRowProps) {
  const { conversation, message, count } = entry;
  const name = ConversationUtils.getConversationName(conversation);
  const isOne = count === 1;
  return (
    <ResultRow
      avatar={ConversationUtils.getConvUri(conversation)}
      initials={conversation.isGroup ? '群聊' : name}
      title={
        <Text numberOfLines={1} style={resultText.title}>
          {name}
        </Text>
      }
      brief={
        isOne ? (
          <HighlightText text={lineAround(messageText(message), searchString)} keyWords={searchString} TextStyle={resultText.brief} />
        ) : (
          <Text style={resultText.brief}>{count}条聊天记录</Text>
        )
      }
      time={isOne ? Time.getRelativeTime(message.timestamp) : undefined}
      onPress={() => onPress(entry)}
    />
  );
}
