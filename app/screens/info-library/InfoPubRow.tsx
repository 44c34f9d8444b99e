import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigate } from '../../navigation/NavigationService';
import type { InfoPubRecord } from '../../services/InfoLibApi';
import { CheckMark } from '../../ui/rows/CheckMark';
import { theme } from '../../ui/theme';
import { AvatarView } from '../../ui/views/AvatarView';
import type { InfoPubListStore } from './InfoPubListStore';

export const INFO_ROW_HEIGHT = 65;

interface InfoPubRowProps {
  parent: InfoPubRecord;
  store: InfoPubListStore;
}

/** A parent of the library: the picture ticks, the rest opens the detail. */
export const InfoPubRow = observer(({ parent, store: { selection, since } }: InfoPubRowProps) => {
  const { id, name: person, owner, signedStatus } = parent;
  const isSigned = signedStatus === 1;
  const isTicked = selection.has(parent);
  const { label, time } = since(parent);
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        aria-checked={isTicked}
        accessibilityLabel={`选择${person.name}`}
        style={styles.choice}
        onPress={() => selection.toggle(parent)}
      >
        <CheckMark state={isTicked ? 'all' : ''} />
        <AvatarView uri={person.avatar} name={person.name} size={35} />
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.parent}
        onPress={() => navigate('InfoLibParentDetailScreen', { id, isUnsigned: !isSigned })}
      >
        <View style={styles.who}>
          <Text numberOfLines={1} style={styles.name}>
            {person.name}
          </Text>
          {!!owner?.name && (
            <Text numberOfLines={1} style={styles.owner}>
              负责人:{owner.name}
            </Text>
          )}
        </View>
        <View style={styles.state}>
          <Text style={styles.detail}>
            {label}
            {time && dayjs(time).format('YYYY/MM/DD HH:mm')}
          </Text>
          <Text style={styles.detail}>签约状态:{isSigned ? '已签约' : '未签约'}</Text>
        </View>
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { height: INFO_ROW_HEIGHT, flexDirection: 'row', backgroundColor: theme.fill_base },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: theme.h_spacing_lg, paddingRight: 10 },
  parent: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingRight: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  who: { flex: 1, gap: 4 },
  name: { fontSize: 16, color: theme.color_text_base },
  owner: { fontSize: 11, color: theme.color_text_caption },
  state: { alignItems: 'flex-end', gap: 6 },
  detail: { fontSize: 12, color: theme.color_text_caption },
});
