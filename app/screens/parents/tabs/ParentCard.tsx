import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ParentDetail } from '../../../services/parents/ParentRecord';
import { TagChip } from '../../../ui/filter/TagChip';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';

const NOBODY = '暂无';

interface ParentCardProps {
  detail: ParentDetail;
  /** Decides which seal the card bears. */
  isUnsigned?: boolean;
  /** Stands after "共享人：" where the parent is not shared. */
  unshared?: string;
  /** Without it the sharers cannot be changed. */
  onEditSharers?: () => void;
}

const Line = ({ icon, label, children }: { icon: IconName; label: string; children: ReactNode }) => (
  <View style={styles.line}>
    <Icon name={icon} size={15} />
    <Text style={styles.text}>{label}</Text>
    {children}
  </View>
);

/** Who a parent is and who looks after them, at the top of their detail. */
export const ParentCard = ({ detail, isUnsigned, unshared = '', onEditSharers }: ParentCardProps) => {
  const { family, owner } = detail;
  const sharer = detail.sharer ?? [];
  return (
    <View style={styles.head}>
      <View style={styles.band} />
      <View style={styles.card}>
        <Icon name={isUnsigned ? 'unSign' : 'sign'} size={66} style={styles.seal} />
        <View style={styles.person}>
          <AvatarView uri={family.avatar} name={family.name} size={50} />
          <Text numberOfLines={1} style={styles.name}>
            {family.name}
          </Text>
        </View>
        <Line icon="fuzeren" label="家长负责人：">
          <Text numberOfLines={1} style={styles.owner}>
            {owner?.name || NOBODY}
          </Text>
        </Line>
        <Line icon="gongxiangren" label="共享人：">
          {sharer.map(({ id, name }) => (
            <TagChip key={id} title={name} fontSize={10} textColor="#FE942B" backgroundColor="#FAE4C9" style={styles.sharer} />
          ))}
          {!sharer.length && !!unshared && <Text style={styles.text}>{unshared}</Text>}
          {onEditSharers && (
            <TouchableOpacity accessibilityRole="button" accessibilityLabel="编辑共享人" hitSlop={12} onPress={onEditSharers}>
              <Icon name="jia" size={15} color="#D3D3D3" />
            </TouchableOpacity>
          )}
        </Line>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  head: { paddingHorizontal: 20, paddingBottom: theme.v_spacing_md },
  band: { position: 'absolute', left: 0, right: 0, top: 0, height: 100, backgroundColor: theme.brand_primary },
  card: {
    minHeight: 150,
    gap: 10,
    padding: 20,
    borderRadius: 15,
    backgroundColor: theme.fill_base,
  },
  seal: { position: 'absolute', right: 12, top: 12 },
  person: { flexDirection: 'row', alignItems: 'center', minHeight: 50, gap: 12, paddingRight: 66 },
  name: { flex: 1, fontSize: 20, color: theme.color_text_base },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 20, gap: 6, paddingLeft: 8 },
  text: { fontSize: 13, color: theme.color_text_caption },
  owner: { flex: 1, fontSize: 13, color: theme.color_text_paragraph },
  sharer: { height: 20, flexShrink: 1 },
});
