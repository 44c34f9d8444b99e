import { Badge } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { splash } from '../../../native/splash';
import { BaseScreen, type ScreenProperties } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { AppStore } from '../../../services/AppStore';
import { IMStore } from '../../../stores/IMStore';
import { theme } from '../../../ui/theme';
import { ReloadView } from '../../../ui/views/ReloadView';
import { ContactsHomeStore } from './ContactsHomeStore';
import { EntryRow } from './EntryRow';
import { TenantCard } from './TenantCard';

@observer
export class ContactsHomeScreen extends BaseScreen {
  store = new ContactsHomeStore();
  private stopListening?: () => void;

  constructor(props: ScreenProperties<object>) {
    super(props);
    splash.hide();
  }

  componentDidMount() {
    void this.store.initData().then(IMStore.init);
    this.stopListening = this.props.navigation.addListener('focus', this.store.onFocus);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { unReadCompanyInviteCount, tenantList, hasFailed, initData, onClickArch } = this.store;
    const { isCallRegistered, unreadFriendApplyNum } = AppStore;
    return (
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        {BuildType !== 'release' && (
          <EntryRow
            picture={require('../../../images/company.png')}
            title="创建企业"
            extra={<Text style={styles.extra}>企业/团队/组织</Text>}
            onPress={() => navigate('CreateEnterpriseScreen')}
          />
        )}
        <EntryRow
          picture={require('../../../images/email.png')}
          title="企业邀请"
          extra={<InviteCountBadge text={unReadCompanyInviteCount} />}
          last
          onPress={() => navigate('CompanyInviteListScreen')}
        />
        {!tenantList && hasFailed && <ReloadView inCard text="企业没有加载出来" style={styles.people} onReload={() => initData()} />}
        {tenantList?.map((tenant) => (
          <TenantCard
            key={tenant.id}
            tenantLogo={tenant.img}
            tenantName={tenant.name}
            isCallRegistered={isCallRegistered}
            onClickArch={() => onClickArch(tenant)}
            onClickCallRecord={() => navigate('CallRecordListScreen', { orgId: tenant.orgId, tenantId: tenant.id })}
          />
        ))}
        <View style={styles.people}>
          <EntryRow
            picture={require('../../../images/friend_apply_icon.png')}
            title="好友申请"
            extra={unreadFriendApplyNum > 0 && <Text style={styles.unread}>{unreadFriendApplyNum}</Text>}
            onPress={() => navigate('FriendApplyScreen')}
          />
          <EntryRow picture={require('../../../images/my_friends_icon.png')} title="我的好友" onPress={() => navigate('FriendsScreen')} />
          <EntryRow
            picture={require('../../../images/join_group_apply.png')}
            title="我的群组"
            last
            onPress={() => navigate('MyGroupsScreen')}
          />
        </View>
      </ScrollView>
    );
  }
}

function InviteCountBadge({ text }: { text: number }) {
  return (
    <View style={styles.badge}>
      <Badge text={text} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 10 },
  people: { marginTop: 10 },
  extra: { marginRight: theme.h_spacing_md, fontSize: theme.font_size_base, color: theme.color_text_caption },
  badge: { marginRight: 16 },
  unread: {
    minWidth: 16,
    height: 16,
    lineHeight: 16,
    marginRight: theme.h_spacing_md,
    borderRadius: 8,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 12,
    fontWeight: 'bold',
    color: '#fff',
    backgroundColor: 'red',
  },
});
