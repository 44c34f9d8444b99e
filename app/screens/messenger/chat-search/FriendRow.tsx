import { StyleSheet, Text, View } from 'react-native';
import type { ContactSearchRecord } from '../../../im/FriendApi';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { HighlightText } from '../../../ui/views/HighlightText';
import { ResultRow, resultText } from './ResultRow';

interface FriendRowProps {
  friend: ContactSearchRecord;
  searchString: string;
  onPress: (friend: ContactSearchRecord) => void;
}

/** A colleague appears once for each institution. */
export const keyOfFriend = ({ id, tenantName }: ContactSearchRecord) => `${id} ${tenantName}`;

/** A friend or colleague, with the user's remark as name. */
export function FriendRow({ friend, searchString, onPress }: FriendRowProps) {
  const { avatar, sysName, remarkName, isOnlyFriend, phone, tenantName, tenantUserName } = friend;
  const name = remarkName || sysName;
  const title = (
    <View style={styles.line}>
      <HighlightText text={name} keyWords={searchString} TextStyle={resultText.title} wrapStyle={remarkName ? styles.short : styles.rest} />
      {!!remarkName && (
        <HighlightText text={`(用户名:${sysName})`} keyWords={searchString} TextStyle={resultText.brief} wrapStyle={styles.rest} />
      )}
    </View>
  );
  const brief = isOnlyFriend ? (
    <Text style={resultText.brief}>{phone}</Text>
  ) : (
    <View style={styles.line}>
      <Text numberOfLines={1} style={[resultText.brief, styles.short]}>
        {tenantName}
      </Text>
      <HighlightText text={`姓名：${tenantUserName}`} keyWords={searchString} TextStyle={resultText.brief} wrapStyle={styles.rest} />
    </View>
  );
  return (
    <ResultRow
      avatar={avatar}
      initials={name}
      title={title}
      brief={brief}
      mark={<Icon name="youjiantou" size={12} color={theme.color_icon_base} />}
      onPress={() => onPress(friend)}
    />
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // Two long texts share the width, so that both stay recognisable.
  short: { flexShrink: 0, maxWidth: '50%' },
  rest: { flexShrink: 1 },
});
