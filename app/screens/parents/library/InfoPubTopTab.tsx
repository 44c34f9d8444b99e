import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { DropChoiceMenu } from '../../../ui/filter/DropChoiceMenu';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { PillTabBar } from '../../../ui/tabs/PillTabBar';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { theme } from '../../../ui/theme';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { OnEvent } from '../../../ui/views/OnEvent';
import { InfoPubListView } from './InfoPubListView';
import { InfoPubTopTabStore } from './InfoPubTopTabStore';

/** The institution's parents and leads, whoever looks after them. */
@observer
export class InfoPubTopTab extends BaseScreen {
  store = new InfoPubTopTabStore();
  /** Opened from elsewhere, the screen has no tab bar below it and has to keep clear of the phone's own bar. */
  hasTabBar = !!this.props.navigation.getParent()?.getState().routeNames.includes('InfoLibCheckStack');

  renderButtons = () => (
    <AppHeaderButtons>
      <Item title="排序" iconName="Groupfuzhi" onPress={() => this.store.setShowDropMenuFlag(true)} />
      <FilterButton isActive={() => this.store.shown.hasFilters} onPress={this.store.openFilter} />
    </AppHeaderButtons>
  );

  render() {
    const { unallotted, allotted, shown, showDropMenuFlag, setShowDropMenuFlag, setCurTypeIndex } = this.store;
    return (
      <>
        <Header headerRight={this.renderButtons} />
        <SwipeTabs
          renderTabBar={(pages) => <PillTabBar {...pages} leftIcon="weifenpei" rightIcon="yifenpei" />}
          onChangeTab={setCurTypeIndex}
        >
          <InfoPubListView tabLabel="未分配" store={unallotted} placeholder="请输入家长姓名/联系方式/学员学校" />
          <InfoPubListView tabLabel="已分配" store={allotted} placeholder="请输入家长姓名/联系方式/学员学校/负责人姓名">
            <OnEvent name="InfoPubRefresh" run={allotted.reloadQuietly} />
          </InfoPubListView>
        </SwipeTabs>
        {!this.hasTabBar && <View style={styles.footer} />}
        <DropChoiceMenu
          visible={showDropMenuFlag}
          data={shown.sorts.map(({ label }) => label)}
          selectedIndex={shown.sortIndex}
          onChoose={shown.setSortIndex}
          onClose={() => setShowDropMenuFlag(false)}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({ footer: { height: FooterHeight, backgroundColor: theme.fill_base } });
