import { List } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { MineHeader } from '../../../images/MineHeader';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { Icon } from '../../../ui/icons';
import { LazyRequest } from '../../../ui/loading/attempt';
import { theme } from '../../../ui/theme';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { OnFocus } from '../../../ui/views/OnFocus';
import { InWindow } from '../../../ui/window/windowSize';
import { SessionService } from '../SessionService';
import { IncomeKinds } from './IncomeKinds';
import { MineUserStore } from './MineUserStore';
import { ProfileCard } from './ProfileCard';
import { SmallPicture } from './SmallPicture';

const HEADER_HEIGHT = 270;

@observer
export class MineHomeScreen extends BaseScreen {
  loadUser = () => MineUserStore.fetchData().catch(() => {});

  confirmLogout = () => {
    ModalAlert({
      title: '确认退出登录？',
      content: '',
      onPress: () => void LazyRequest(() => SessionService.logout(true), '退出登录中...'),
    });
  };

  render() {
    return (
      <ScrollView style={styles.page}>
        <FocusStatusBar barStyle="light-content" backgroundColor="rgb(66,73,97)" />
        <OnFocus run={this.loadUser} />
        <View style={styles.header}>
          <View style={StyleSheet.absoluteFill}>
            <InWindow>{({ width }) => <MineHeader width={width} height={HEADER_HEIGHT} />}</InWindow>
          </View>
          <ProfileCard user={MineUserStore.known} onPress={() => navigate('MyInfoScreen')} />
          <TouchableOpacity style={styles.card} onPress={() => navigate('MyQRCodeScreen')} accessibilityRole="button">
            <Text style={styles.cardText}>二维码名片</Text>
            <SmallPicture name="qrCode" color="#fff" size={20} />
            <Icon name="youjiantou" size={14} color="#fff" style={styles.arrow} />
          </TouchableOpacity>
        </View>
        <IncomeKinds />
        <List style={styles.list}>
          <List.Item thumb={<SmallPicture name="settings" inRow />} arrow="horizontal" onPress={() => navigate('MySettingScreen')}>
            设置
          </List.Item>
          <List.Item thumb={<SmallPicture name="logout" inRow />} arrow="horizontal" onPress={this.confirmLogout}>
            退出登录
          </List.Item>
        </List>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_body },
  header: { height: HEADER_HEIGHT, paddingTop: containerMarginTop, justifyContent: 'space-between' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: 'rgba(255,255,255,0.2)',
  },
  cardText: { flex: 1, fontSize: 16, color: '#fff' },
  arrow: { marginLeft: 8 },
  list: { marginTop: theme.v_spacing_md },
});
