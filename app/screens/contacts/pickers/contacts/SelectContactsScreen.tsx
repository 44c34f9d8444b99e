import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Conversation } from '../../../../im/Conversation';
import { BaseScreen, type ScreenProperties } from '../../../../navigation/BaseScreen';
import { navigate } from '../../../../navigation/NavigationService';
import { AddressBookApi, type AddressBookTenant } from '../../../../services/contacts/AddressBookApi';
import { RecordStore } from '../../../../ui/loading/RecordStore';
import { AutoFocusSearchBar } from '../../../../ui/views/AutoFocusSearchBar';
import { Loaded } from '../../../../ui/views/Loaded';
import { PlaceRow } from './PlaceRow';
import type { ColleaguesParams } from './SelectColleaguesScreen';
import { SelectConfirmBar } from './SelectConfirmBar';
import { SelectContactStore } from './SelectContactStore';
import { SelectTenantRow } from './SelectTenantRow';

/** What the screens of one picker share. */
export interface PickerParams {
  selection: SelectContactStore;
}

export interface SelectContactsParams {
  conversation?: Conversation;
}

/** Starts a new picker when an open one is opened again for another conversation. */
export const SelectContactsScreen = (props: ScreenProperties<SelectContactsParams>) => (
  <ContactPicker key={props.route.params?.conversation?.id} {...props} />
);

/** Begins a new chat, or brings people into the conversation that it was opened for. */
@observer
class ContactPicker extends BaseScreen<SelectContactsParams> {
  selection = new SelectContactStore(this.params.conversation);
  store = new RecordStore('数据加载中', AddressBookApi.getAllTenants);

  openTenant = ({ id }: AddressBookTenant) =>
    this.props.navigation.push('SelectColleaguesScreen', {
      selection: this.selection,
      tenantId: id,
      orgId: id,
      name: '组织架构',
    } satisfies ColleaguesParams);

  render() {
    const { selection } = this;
    const { data: tenantList, load } = this.store;
    return (
      <View style={styles.page}>
        <AutoFocusSearchBar placeholder="搜索好友、联系人" onPress={() => navigate('SelectContactsSearchAllScreen', { selection })} />
        <ScrollView style={styles.page} showsVerticalScrollIndicator={false}>
          <PlaceRow
            picture={require('../../../../images/my_friends_icon.png')}
            title="我的好友"
            onPress={() => navigate('SelectFriendsScreen', { selection })}
          />
          <Loaded inCard data={tenantList} load={load}>
            {(tenants) =>
              tenants.map((tenant) => (
                <SelectTenantRow key={tenant.id} tenantLogo={tenant.img} tenantName={tenant.name} onPress={() => this.openTenant(tenant)} />
              ))
            }
          </Loaded>
        </ScrollView>
        <SelectConfirmBar selection={selection} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
