import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { LeaveOtherOrganisation } from '../../../navigation/LeaveOtherOrganisation';
import { navigate } from '../../../navigation/NavigationService';
import { LazyRequest } from '../../../ui/loading/attempt';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { OnEvent, OnEventInFront } from '../../../ui/views/OnEvent';
import { OnFocus } from '../../../ui/views/OnFocus';
import { ReloadView } from '../../../ui/views/ReloadView';
import { FunctionGrid } from './FunctionGrid';
import { RoleCards } from './RoleCards';
import { WorkbenchHeader } from './WorkbenchHeader';
import { WorkbenchStore } from './WorkbenchStore';

@observer
export class WorkbenchScreen extends BaseScreen {
  store = new WorkbenchStore();

  reload = () => LazyRequest(this.store.fetchData);

  chooseOrganisation = (index: number) => LazyRequest(() => this.store.headerInfoChoose(index));

  headerSearch = () => {
    const { desk, organisations } = this.store;
    const { routers = [], formDatas = [] } = desk ?? {};
    navigate('WorkbenchSearchScreen', {
      routers,
      formData: formDatas,
      currentOrgName: organisations.currentOrgName,
    });
  };

  renderMissing() {
    return this.store.isMissing && <ReloadView text="工作台没有加载出来" onReload={this.reload} style={styles.missing} />;
  }

  renderDesk() {
    const { desk, organisations } = this.store;
    if (!desk) return this.renderMissing();
    const { roles, routers, formDatas, isLoaded } = desk;
    const hasNothing = !routers.length && !formDatas.length;
    const isEmpty = isLoaded && hasNothing;
    return (
      <ScrollView style={[styles.desk, hasNothing && (isLoaded || this.store.isMissing) && styles.white]}>
        {(roles || !isLoaded) && <RoleCards roles={roles} />}
        <FunctionGrid routers={routers} formData={formDatas} currentOrgName={organisations.currentOrgName} />
        {this.renderMissing()}
        {isEmpty && <EmptyView emptyType={EmptyType.EmptyTypeNoTask} emptyText="管理员还未给您分配功能" style={styles.missing} />}
      </ScrollView>
    );
  }

  render() {
    const { organisations, updateBadge, envChangedNoticeCallback } = this.store;
    return (
      <View style={styles.page}>
        <FocusStatusBar />
        <OnFocus run={this.reload} />
        <LeaveOtherOrganisation orgId={organisations.currentOrg?.id} />
        <OnEvent name="UserEnvChangedNoti" run={envChangedNoticeCallback} />
        <OnEventInFront name="AuditListScreenNeedChange" run={updateBadge} />
        {organisations.hasNone ? (
          <EmptyView emptyType={EmptyType.EmptyTypeNoOrganisation} emptyText="当前用户没有机构" />
        ) : (
          <>
            <WorkbenchHeader organisations={organisations} headerInfoChoose={this.chooseOrganisation} headerSearch={this.headerSearch} />
            {this.renderDesk()}
          </>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: containerMarginTop, backgroundColor: theme.fill_base },
  desk: { flex: 1, backgroundColor: theme.fill_body },
  white: { backgroundColor: theme.fill_base },
  missing: { paddingTop: 48 },
});
