import { action, observable } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import type { RequestLog } from '../services/AppStore';
import { type Deployment, DeploymentPanel } from './DeploymentPanel';
import { EnvironmentPanel } from './EnvironmentPanel';
import { FloatBall } from './FloatBall';
import { RequestLogDetail, RequestLogPanel } from './RequestLogPanel';
import { ServerAddressPanel } from './ServerAddressPanel';
import { SlidingPage } from './SlidingPage';
import { ACCENT } from './style';

export class DevHelperStore {
  @observable accessor modalVisible = false;

  @observable.ref accessor shownLog: RequestLog | undefined;

  @action.bound setModalVisible(visible: boolean) {
    this.modalVisible = visible;
  }

  @action.bound showLog(log: RequestLog) {
    this.shownLog = log;
  }

  @action.bound hideLog() {
    this.shownLog = undefined;
  }
}

interface DevHelperProps {
  requestLogs: RequestLog[];
  defaultServers: string[];
  /** Which of the servers is the default one. */
  checkedServer: number;
  codePushDeployments?: Deployment[];
  top?: number;
  left?: number;
  ballSize?: number;
  customBall?: ImageSourcePropType;
}

/** The testers' tool: a ball above every screen that opens a panel about the build, its server and its requests. */
@observer
export class DevHelper extends Component<DevHelperProps> {
  store = new DevHelperStore();

  open = () => this.store.setModalVisible(true);

  close = () => this.store.setModalVisible(false);

  render() {
    const { requestLogs, defaultServers, checkedServer, codePushDeployments, ...ball } = this.props;
    return (
      <View style={styles.above}>
        <FloatBall {...ball} onPress={this.open} />
        <SlidingPage title="开发助手" visible={this.store.modalVisible} onClose={this.close}>
          {() => (
            <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
              <EnvironmentPanel />
              <View style={styles.divider} />
              <ServerAddressPanel defaultServers={defaultServers} checkedServer={checkedServer} />
              <View style={styles.divider} />
              {codePushDeployments && <DeploymentPanel codePushDeployments={codePushDeployments} />}
              <View style={styles.divider} />
              <RequestLogPanel requestLogs={requestLogs} onOpen={this.store.showLog} />
            </ScrollView>
          )}
        </SlidingPage>
        <RequestLogDetail log={this.store.shownLog} onClose={this.store.hideLog} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  above: { position: 'absolute', top: 0, left: 0 },
  divider: { height: 3, backgroundColor: ACCENT },
});
