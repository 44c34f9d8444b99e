import { StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { AddMember } from '../../../images/personnel/AddMember';
import { RoleKind, TenantInviteState } from '../../../services/contacts/tenantUser';
import { Icon } from '../../../ui/icons';
import { PersonRow } from '../../../ui/people/PersonRow';
import { theme } from '../../../ui/theme';
import { SwipeRow } from '../../../ui/touch/gestures';
import { SmallButton } from '../../../ui/views/SmallButton';
import type { StaffMember, SubDepartment } from '../api';
import { StaffMemberStatus } from '../staffKinds';

/** The roles that everybody shall see at once, the highest first, and the names of all others. */
export function shownRoles({ roles = [] }: Pick<StaffMember, 'roles'>) {
  const defaults = roles.filter(({ type }) => type === RoleKind.default).sort((one, other) => (other.orders ?? 0) - (one.orders ?? 0));
  const others = roles.filter(({ type }) => type === RoleKind.custom);
  return { roles: defaults.map(({ name }) => name), brief: others.map(({ name }) => name).join(',') };
}

export const DepartmentRow = ({ org, onPress }: { org: SubDepartment; onPress: () => void }) => (
  <TouchableHighlight accessibilityRole="button" underlayColor={theme.fill_tap} onPress={onPress}>
    <View style={[styles.row, styles.department]}>
      <Text numberOfLines={1} style={styles.name}>
        {org.name}
      </Text>
      <Text style={styles.name}>
        （<Text style={styles.count}>{org.count ?? 0}</Text>）
      </Text>
      <View style={styles.arrow}>
        <Icon name="youjiantou" size={12} color={theme.color_icon_base} />
      </View>
    </View>
  </TouchableHighlight>
);

interface TemporaryRowProps {
  member: StaffMember;
  onPress: () => void;
  onInvite: () => void;
  onDelete: () => void;
}

/** Somebody who has not joined yet. While the invitation is under way nothing about them can be changed. */
export function TemporaryRow({ member, onPress, onInvite, onDelete }: TemporaryRowProps) {
  const isInviting = member.status === TenantInviteState.inviting;
  return (
    <SwipeRow actions={[{ text: '删除', color: '#FF3F56', onPress: onDelete }]}>
      <PersonRow
        thumb="待激活"
        name={member.name}
        {...shownRoles(member)}
        extra={<SmallButton text="邀请" fill={theme.brand_primary} disabled={isInviting} onPress={onInvite} />}
        onPress={isInviting ? undefined : onPress}
      />
    </SwipeRow>
  );
}

export const OfficialRow = ({ member, onPress }: { member: StaffMember; onPress: () => void }) => (
  <PersonRow
    avatar={member.uri}
    name={member.name}
    {...shownRoles(member)}
    extra={member.status === StaffMemberStatus.onJob && <Text style={styles.onJob}>在职</Text>}
    onPress={onPress}
  />
);

export const InvitationRow = ({ onPress }: { onPress: () => void }) => (
  <TouchableHighlight accessibilityRole="button" underlayColor={theme.fill_tap} style={styles.invitation} onPress={onPress}>
    <View style={styles.row}>
      <AddMember size={40} />
      <Text style={styles.name}>邀请同事加入</Text>
    </View>
  </TouchableHighlight>
);

const styles = StyleSheet.create({
  row: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_lg,
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
  },
  department: { height: 54, gap: 0, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: theme.border_color_base },
  name: { flexShrink: 1, fontSize: 17, color: theme.color_text_base },
  count: { color: theme.color_text_caption },
  arrow: { marginLeft: 'auto' },
  onJob: {
    marginLeft: 8,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    color: '#5FC329',
    backgroundColor: '#E3F7D8',
  },
  invitation: { marginTop: theme.v_spacing_md },
});
