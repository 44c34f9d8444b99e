import { Text, View } from 'react-native';
import { lastMessageOf } from '../../../im/conversationLooks';
import { ConversationUtils } from '../../../im/ConversationUtils';
import type { FoundGroup } from '../../../im/store/search';
import { Time } from '../../../services/utils';
import { Badge } from '../../../ui/views/Badge';
import { HighlightText } from '../../../ui/views/HighlightText';
import { ResultRow, resultText } from './ResultRow';

interface GroupRowProps {
  group: FoundGroup;
  searchString: string;
  onPress: (group: FoundGroup) => void;
}

/** The member whose name matched. */
function MemberMatchText({ group: { memberInfo = [] }, searchString }: Pick<GroupRowProps, 'group' | 'searchString'>) {
  const name = memberInfo.find((member) => member.name.includes(searchString))?.name ?? '';
  return <HighlightText text={name} keyWords={searchString} TextStyle={resultText.brief} wrapStyle={{ flex: 1 }} />;
}

export function GroupRow({ group, searchString, onPress }: GroupRowProps) {
  const { memberInfo = [], isNameMatch, unreadMessagesCount } = group;
  const lastMessage = lastMessageOf(group);
  const name = ConversationUtils.getConversationName(group);
  const brief = isNameMatch ? (
    <Text numberOfLines={1} style={resultText.brief}>
      {lastMessage && ConversationUtils.getConversationSummary({ ...group, lastMessage })}
    </Text>
  ) : (
    <View style={{ flexDirection: 'row' }}>
      <Text style={resultText.brief}>包含：</Text>
      <MemberMatchText group={group} searchString={searchString} />
    </View>
  );
  return (
    <ResultRow
      avatar={ConversationUtils.getConvUri(group)}
      initials={memberInfo.length > 2 ? '群聊' : name}
      title={<HighlightText text={name} keyWords={searchString} TextStyle={resultText.title} />}
      brief={lastMessage && brief}
      time={lastMessage ? Time.getRelativeTime(lastMessage.timestamp) : undefined}
      mark={unreadMessagesCount > 0 && <Badge status="error" value={unreadMessagesCount} />}
      onPress={() => onPress(group)}
    />
  );
}
