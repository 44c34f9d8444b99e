import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { SearchHeader } from '../../../navigation/SearchHeader';
import type { OrgMember } from '../../../services/contacts/AddressBookApi';
import { openPrivateChat } from '../../../stores/openChat';
import { RefreshLargeList } from '../../../ui/paging';
import { PERSONS_PER_SCREEN } from '../../../ui/people/PersonRow';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { callColleague } from '../profile/callColleague';
import { ContactSearchStore } from './ContactSearchStore';
import { FOUND_CONTACT_HEIGHT, FoundContact } from './FoundContact';

/** Finds the people of one organisation by their names. */
@observer
export class ContactSearchScreen extends BaseScreen<{ tenantId: string; orgId?: string }> {
  store = new ContactSearchStore(this.params.tenantId, this.params.orgId);

  renderRow = (_: unknown, member: OrgMember) => (
    <FoundContact
      contact={member}
      onPress={() => openPrivateChat(member)}
      onCall={() => callColleague(member)}
      onOpenProfile={() => navigate('MemberInfoScreen', { member })}
    />
  );

  render() {
    const { wrappedData, nothingFound, setSearchString, onCancel, onSubmit } = this.store;
    return (
      <View style={styles.page}>
        <SearchHeader placeholder="请输入姓名" onChange={setSearchString} onCancel={onCancel} onSubmit={onSubmit} />
        <RefreshLargeList
          data={wrappedData}
          initialNumToRender={PERSONS_PER_SCREEN}
          heightForIndexPath={() => FOUND_CONTACT_HEIGHT}
          renderIndexPath={this.renderRow}
          renderEmpty={() => <EmptyView loading={!nothingFound} emptyType={EmptyType.EmptyTypeNoOrder} emptyText="未查询到相关联系人" />}
          keyboardShouldPersistTaps="handled"
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: containerMarginTop, backgroundColor: theme.fill_base },
});
