import { type ComponentType, useEffect } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { meet } from '../../../im/people';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';
import type { GroupMember } from './members';

const AVATAR = 50;

interface MemberGridProps {
  members: GroupMember[];
  onPressMember: (member: GroupMember) => void;
  /** Without it there is no button to add members. */
  onPressPlus?: () => void;
  onPressMinus?: () => void;
}

/** Members of a chat, five in a row. */
export function MemberGrid({ members, onPressMember, onPressPlus, onPressMinus }: MemberGridProps) {
  useEffect(() => members.forEach((member) => void meet(member)));
  return (
    <View style={styles.grid}>
      {members.map((member) => (
        <TouchableOpacity
          key={member.id}
          accessibilityRole="button"
          accessibilityLabel={member.showName}
          style={styles.tile}
          onPress={() => onPressMember(member)}
        >
          <AvatarView uri={member.avatar} name={member.showName} size={AVATAR} />
          <Text numberOfLines={1} style={styles.name}>
            {member.showName}
          </Text>
        </TouchableOpacity>
      ))}
      {onPressPlus && <SignTile label="添加成员" sign={Plus} onPress={onPressPlus} />}
      {onPressMinus && <SignTile label="移除成员" sign={Minus} onPress={onPressMinus} />}
    </View>
  );
}

type Sign = ComponentType<{ size: number; color: string; strokeWidth: number }>;

const Plus: Sign = require('@tabler/icons-react-native/IconPlus').default;
const Minus: Sign = require('@tabler/icons-react-native/IconMinus').default;

function SignTile({ label, sign: Picture, onPress }: { label: string; sign: Sign; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} style={styles.tile} onPress={onPress}>
      <View style={styles.sign}>
        <Picture size={24} color={theme.color_icon_base} strokeWidth={1.5} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: theme.h_spacing_md, paddingTop: theme.v_spacing_lg },
  tile: { width: '20%', alignItems: 'center', marginBottom: theme.v_spacing_lg },
  name: { width: '90%', marginTop: 6, textAlign: 'center', fontSize: 12, color: theme.color_text_caption },
  sign: {
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.color_icon_base,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
