import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { TenantUser } from '../../../services/contacts/AddressBookApi';
import { RoleKind, TenantInviteState, TenantUserType } from '../../../services/contacts/tenantUser';
import { PersonRow, PERSONS_PER_SCREEN } from '../../../ui/people/PersonRow';
import { theme } from '../../../ui/theme';
import { FlatList } from '../../../ui/views/FlatList';
import { SearchBarView } from '../../../ui/views/SearchBarView';
import { SmallButton } from '../../../ui/views/SmallButton';
import { CompanyUserSearchStore } from './CompanyUserSearchStore';

/** Finds people of an institution, and invites those who are not yet its staff. */
@observer
export class CompanyUserSearchScreen extends BaseScreen<{ tenantId: string }> {
  store = new CompanyUserSearchStore(this.params.tenantId);

  renderRow = ({ item: { id, name, avatar, type, status, roles } }: { item: TenantUser }) => {
    const rolesOf = (kind: RoleKind) => (roles ?? []).filter((role) => role.type === kind).map((role) => role.name);
    return (
      <PersonRow
        avatar={avatar}
        name={name}
        roles={rolesOf(RoleKind.default)}
        brief={rolesOf(RoleKind.custom).join(',')}
        extra={
          type === TenantUserType.temp && (
            <SmallButton
              text="邀请"
              fill={theme.brand_primary}
              disabled={status === TenantInviteState.inviting}
              onPress={() => this.store.onInVite(id)}
            />
          )
        }
      />
    );
  };

  render() {
    return (
      <View style={styles.page}>
        <SearchBarView autoFocus keepsPunctuation placeholder="请输入姓名" onSubmit={this.store.onSearch} />
        <FlatList
          initialNumToRender={PERSONS_PER_SCREEN}
          data={this.store.searchData}
          keyExtractor={({ id }) => id}
          renderItem={this.renderRow}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={styles.list}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingTop: theme.v_spacing_md, paddingBottom: FooterHeight },
});
