import { List } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { AboutAppStore } from './AboutAppStore';

const isRelease = BuildType === 'release';

@observer
export class AboutAppScreen extends BaseScreen {
  store = new AboutAppStore();
  version = DeviceInfo.version;
  env = isRelease ? '' : BuildType;

  componentDidMount() {
    void this.store.checkVersionSilent();
    if (!isRelease) this.store.readHotInfo();
  }

  render() {
    const { msg, hotInfo, checkVersion } = this.store;
    return (
      <ScrollView>
        <View style={styles.app}>
          <Icon name="app" size={86} />
          <Text style={styles.name}>塔弗罗·云</Text>
          <Text style={styles.detail}>
            Version {this.env}
            {this.version}
          </Text>
          {!isRelease && (
            <>
              <Text style={styles.detail}>热更新版本:{hotInfo.codePushVersion || '暂无'}</Text>
              <Text style={styles.detail}>热更新详情:{hotInfo.codePushDesc || '暂无'}</Text>
            </>
          )}
        </View>
        <List>
          <List.Item arrow="horizontal" onPress={() => navigate('HistoryVersionScreen')}>
            历史版本
          </List.Item>
          <List.Item arrow="horizontal" extra={msg} onPress={checkVersion}>
            检查更新
          </List.Item>
        </List>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  app: { alignItems: 'center', paddingVertical: 40, marginBottom: theme.v_spacing_lg, backgroundColor: theme.fill_base },
  name: { marginTop: theme.v_spacing_lg, marginBottom: theme.v_spacing_sm, fontSize: 20, fontWeight: 'bold', color: theme.color_text_base },
  detail: { fontSize: 14, lineHeight: 22, color: theme.color_text_caption, textAlign: 'center' },
});
