import { observer } from 'mobx-react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { AppStore, CalledParty } from '../../../services/AppStore';
import { theme } from '../../../ui/theme';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { Loaded } from '../../../ui/views/Loaded';
import { InWindow } from '../../../ui/window/windowSize';
import { VerificationPrompt } from '../friends/VerificationPrompt';
import { callColleague } from './callColleague';
import { type MemberInfoParams, MemberInfoStore } from './MemberInfoStore';
import { ProfileActions } from './ProfileActions';
import { ProfileRow } from './ProfileRow';
import { ProfileTopBar } from './ProfileTopBar';

/** The profile of one person. */
@observer
export class MemberInfoScreen extends BaseScreen<MemberInfoParams> {
  store = new MemberInfoStore(this.params.member.id, this.props.navigation, this.params.chatTab);

  componentWillUnmount() {
    AppStore.setIdCallType(CalledParty.visitor);
  }

  render() {
    const { member, remark, isSelf, isAddingFriend, fetchData, setAddingFriend, onEditRemark, sendMessage, deleteFriend } = this.store;
    const { avatar, name = '' } = member ?? {};
    const shownName = remark || name;
    return (
      <View style={styles.page}>
        <FocusStatusBar barStyle="light-content" translucent backgroundColor="transparent" />
        <ScrollView showsVerticalScrollIndicator={false}>
          <InWindow>
            {({ width, height }) => (
              <View style={{ height: Math.min(0.78 * width, 0.5 * height) }}>
                <Image source={avatar ? { uri: avatar } : require('../../../images/contact_default_avatar.webp')} style={styles.picture} />
                <Image
                  source={require('../../../images/contact_profile_avatar_mask.webp')}
                  resizeMode="stretch"
                  style={[styles.picture, styles.mask]}
                />
                <Text numberOfLines={1} style={styles.name}>
                  {shownName}
                </Text>
              </View>
            )}
          </InWindow>
          <View style={styles.places}>
            <Loaded inCard data={member} load={fetchData}>
              {({ name, phone, userTenants = [] }) => (
                <>
                  {userTenants.map(({ tenantName, userName, orgNames }, index) => (
                    <View key={index} style={styles.block}>
                      <Text style={styles.label}>企业/组织</Text>
                      <Text style={styles.tenant}>{tenantName}</Text>
                      <ProfileRow label="姓名" value={userName} />
                      <ProfileRow label="手机号码" value={phone} />
                      <ProfileRow label="机构" value={orgNames?.join(',')} last />
                    </View>
                  ))}
                  <View style={styles.block}>
                    <Text style={styles.title}>个人信息</Text>
                    <ProfileRow label="姓名" value={name} last={isSelf} />
                    {!isSelf && <ProfileRow label="备注名" value={remark} last onPress={onEditRemark} />}
                  </View>
                </>
              )}
            </Loaded>
          </View>
        </ScrollView>
        {member && (
          <ProfileActions
            onAddFriend={member.isFriend || isSelf ? undefined : () => setAddingFriend(true)}
            onCall={() => callColleague(member)}
            onSendMessage={sendMessage}
          />
        )}
        <ProfileTopBar onDeleteFriend={member?.isFriend ? deleteFriend : undefined} />
        {isAddingFriend && <VerificationPrompt receiverId={this.store.id} onClose={() => setAddingFriend(false)} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  mask: { position: 'absolute' },
  name: { position: 'absolute', left: 20, right: 20, bottom: 40, fontSize: 18, color: '#fff' },
  places: { marginTop: -30 },
  block: { marginBottom: 10, paddingHorizontal: 20, backgroundColor: theme.fill_base },
  label: { marginTop: 15, fontSize: 13, color: theme.color_text_caption },
  tenant: { marginVertical: 6, fontSize: 17, color: theme.color_text_base },
  title: { marginTop: 15, marginBottom: 6, fontSize: 17, color: theme.color_text_base },
});
