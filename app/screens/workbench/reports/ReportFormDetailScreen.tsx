import { observer } from 'mobx-react';
import { AppState, StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { ScreenProps } from '../../../navigation/routeTypes';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { Loaded } from '../../../ui/views/Loaded';
import { CommonPanelTabView } from './CommonPanelTabView';
import { ReportFormDetailStore, type ReportParams } from './ReportFormDetailStore';

@observer
export class ReportFormDetailScreen extends BaseScreen<ReportParams> {
  static options = ({ route }: ScreenProps) => {
    const { AuditType, hideRightButton, controlId, controlName } = (route.params ?? {}) as ReportParams;
    const sort = () => navigate('ReportSortScreen', { controlId, controlName });
    return {
      title: AuditType,
      headerRight: () =>
        hideRightButton && (
          <AppHeaderButtons>
            <Item title="排序" iconName="Groupfuzhi" iconSize={18} onPress={sort} />
          </AppHeaderButtons>
        ),
    };
  };

  store = new ReportFormDetailStore(this.params.idType, (params) => this.props.navigation.setParams(params));
  subscriptions: (() => void)[] = [];

  componentDidMount() {
    // The charts need it: a browser fetches it while the list of reports is on its way.
    void import('../../../ui/charts/chartLibrary');
    const { willFocus, didBlur, startTimer } = this.store;
    const { navigation } = this.props;
    const state = AppState.addEventListener('change', (next) => {
      if (next === 'active') startTimer();
      if (next === 'background') didBlur();
    });
    this.subscriptions = [navigation.addListener('focus', willFocus), navigation.addListener('blur', didBlur), () => state.remove()];
  }

  componentWillUnmount() {
    for (const end of this.subscriptions) end();
  }

  render() {
    const { panelTypes, isLoaded, fetchData, onChangeTab } = this.store;
    if (!panelTypes.length)
      return (
        <Loaded data={isLoaded || undefined} load={fetchData}>
          {() => (
            <View style={styles.empty}>
              <EmptyView emptyType={EmptyType.EmptyTypeNoData} imageWidth={124} imageHeight={100} emptyText="请在电脑端添加报表控制台" />
            </View>
          )}
        </Loaded>
      );
    return (
      <SwipeTabs onChangeTab={onChangeTab}>
        {panelTypes.map(({ controlPanelId, controlPanelName, isPageHide, isRefreshData }) => (
          <CommonPanelTabView
            key={controlPanelId}
            tabLabel={controlPanelName}
            controlPanelId={controlPanelId}
            isPageHide={isPageHide}
            isRefreshData={isRefreshData}
          />
        ))}
      </SwipeTabs>
    );
  }
}

const styles = StyleSheet.create({
  empty: { flex: 1, justifyContent: 'center' },
});
