import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { callColor, callParent } from '../../../crm/parents/callParent';
import { navigate } from '../../../navigation/NavigationService';
import type { ParentRecord } from '../../../services/parents/ParentRecord';
import { isTimeNull } from '../../../ui/details/formatters';
import { TagChip } from '../../../ui/filter/TagChip';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';
import type { ParentListStore } from './ParentListStore';

const HEIGHT = 155;
const GAP = 12;
const AVATAR = 40;
const CALL = 30;

export const PARENT_ROW_HEIGHT = HEIGHT + GAP;

const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
);

const value = (text?: string) => (
  <Text numberOfLines={1} style={styles.value}>
    {text}
  </Text>
);

/** A parent in the user's own list, to be opened or called. */
export const ParentRow = observer(({ parent, store }: { parent: ParentRecord; store: ParentListStore }) => {
  const { id, name, avatar, owner, sharer, intoTime } = parent;
  const { title, ...colors } = store.callStatus(parent);
  const open = () => navigate('ParentDetailScreen', { id, isUnsigned: store.signedType === 0 });
  return (
    <View>
      <TouchableOpacity accessibilityRole="button" accessibilityLabel={name} activeOpacity={0.6} style={styles.card} onPress={open}>
        <View style={styles.person}>
          <AvatarView uri={avatar} name={name} size={AVATAR} showCrown={!!sharer} />
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        </View>
        {sharer ? (
          <Fact label="共享人:">{value(sharer.map((one) => one.name).join('、'))}</Fact>
        ) : (
          <Fact label="负责人:">{value(owner?.name)}</Fact>
        )}
        <Fact label="入库时间:">{value(isTimeNull(intoTime, ''))}</Fact>
        <Fact label="呼出状态:">
          <TagChip title={title} fontSize={11} fixedWidth={85} {...colors} style={styles.status} />
        </Fact>
      </TouchableOpacity>
      {/* Within the card's own button a screen reader would not find it. */}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`呼叫${name}`}
        hitSlop={10}
        style={styles.call}
        onPress={() => callParent(parent, true)}
      >
        <Icon name="bohao" size={CALL} color={callColor(id)} />
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    height: HEIGHT,
    marginHorizontal: theme.h_spacing_lg,
    paddingHorizontal: theme.h_spacing_lg,
    paddingTop: GAP,
    gap: 6,
    borderRadius: 10,
    backgroundColor: theme.fill_base,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: GAP, marginBottom: 4, paddingRight: CALL + GAP },
  call: { position: 'absolute', top: GAP + (AVATAR - CALL) / 2, right: 2 * theme.h_spacing_lg },
  name: { flex: 1, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  fact: { flexDirection: 'row', alignItems: 'center', height: 20, gap: 8 },
  label: { fontSize: 13, lineHeight: 20, color: theme.color_text_caption },
  value: { flex: 1, fontSize: 13, lineHeight: 20, color: theme.color_text_paragraph },
  status: { height: 20, paddingHorizontal: 2 },
});
