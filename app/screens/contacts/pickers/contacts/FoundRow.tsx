import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import type { ContactSearchRecord } from '../../../../im/FriendApi';
import { PersonFrame } from '../../../../ui/people/PersonFrame';
import { theme } from '../../../../ui/theme';
import { HighlightText } from '../../../../ui/views/HighlightText';
import type { SelectContactStore } from './SelectContactStore';

interface FoundRowProps {
  selection: SelectContactStore;
  contact: ContactSearchRecord;
  searchString: string;
}

/** A friend with their number, or a colleague with the institution that they were found in. */
export const FoundRow = observer(({ selection, contact, searchString }: FoundRowProps) => {
  const { id, avatar, sysName, remarkName, phone, isOnlyFriend, tenantName, tenantUserName = '' } = contact;
  return (
    <PersonFrame
      avatar={avatar}
      name={remarkName || sysName}
      checked={selection.has(id)}
      onPress={selection.disList.has(id) ? undefined : () => selection.toggle({ id, name: sysName, avatar })}
      height={isOnlyFriend ? 64 : 82}
    >
      <View style={styles.text}>
        <View style={styles.names}>
          <HighlightText text={remarkName || sysName} keyWords={searchString} TextStyle={styles.name} wrapStyle={styles.shown} />
          {!!remarkName && (
            <HighlightText text={`(用户名:${sysName})`} keyWords={searchString} TextStyle={styles.small} wrapStyle={styles.rest} />
          )}
        </View>
        {isOnlyFriend ? (
          <Text style={styles.small}>{phone}</Text>
        ) : (
          <>
            <Text numberOfLines={1} style={styles.small}>
              {tenantName}
            </Text>
            <HighlightText text={`姓名：${tenantUserName}`} keyWords={searchString} TextStyle={styles.small} />
          </>
        )}
      </View>
    </PersonFrame>
  );
});

const styles = StyleSheet.create({
  text: { flex: 1, gap: 3 },
  names: { flexDirection: 'row', alignItems: 'baseline' },
  shown: { flexShrink: 1 },
  // Where both have no room this one gives way first, but not wholly.
  rest: { flexShrink: 1000, minWidth: '35%' },
  name: { color: theme.color_text_base },
  small: { fontSize: 13, color: '#9b9b9b' },
});
