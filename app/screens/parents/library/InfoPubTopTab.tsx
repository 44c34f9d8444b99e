import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { ListTabs } from '../../../navigation/ListTabs';
import { PillTabBar } from '../../../ui/tabs/PillTabBar';
import type { TabPages } from '../../../ui/tabs/tabBar';
import { theme } from '../../../ui/theme';
import { OnEvent } from '../../../ui/views/OnEvent';
import { InfoPubListView } from './InfoPubListView';
import { InfoPubTopTabStore } from './InfoPubTopTabStore';

const renderTabBar = (pages: TabPages) => <PillTabBar {...pages} leftIcon="weifenpei" rightIcon="yifenpei" />;

/** All parents and leads of the institution, no matter who looks after them. */
export class InfoPubTopTab extends BaseScreen<{ initialPage?: number }> {
  store = new InfoPubTopTabStore(this.params.initialPage);
  /** Opened from elsewhere, the screen has no tab bar below it and has to keep clear of the phone's own bar. */
  hasTabBar = !!this.props.navigation.getParent()?.getState().routeNames.includes('InfoLibCheckStack');

  render() {
    const [unallotted, allotted] = this.store.lists;
    return (
      <>
        <ListTabs store={this.store} renderTabBar={renderTabBar}>
          <InfoPubListView tabLabel="未分配" store={unallotted} placeholder="请输入家长姓名/联系方式/学员学校" />
          <InfoPubListView tabLabel="已分配" store={allotted} placeholder="请输入家长姓名/联系方式/学员学校/负责人姓名">
            <OnEvent name="InfoPubRefresh" run={allotted.reloadQuietly} />
          </InfoPubListView>
        </ListTabs>
        {!this.hasTabBar && <View style={styles.footer} />}
      </>
    );
  }
}

const styles = StyleSheet.create({ footer: { height: FooterHeight, backgroundColor: theme.fill_base } });
