import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { OwnTopBar } from '../../../crm/OwnTopBar';
import { Detection } from '../../../images/personnel/Detection';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { theme } from '../../../ui/theme';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { BLUE_GRADIENT, LGButton } from '../../../ui/views/LGButton';
import type { BacklogParams } from '../backlog/PersonnelBacklogListScreen';
import { DepartureDetectionStore } from './DepartureDetectionStore';
import { DetectionPanel } from './DetectionPanel';

const TITLE = '离职交接及安全监测';

interface ResultProps {
  name?: string;
  isClear: boolean;
}

const Result = ({ name, isClear }: ResultProps) => (
  <LinearGradient colors={isClear ? ['#0FBC68', '#89D728'] : ['#FD8337', '#fec66e']} style={styles.result}>
    <OwnTopBar title={TITLE} style={styles.bar} />
    <View style={styles.said}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.about}>
          正在为{name}办理离职
        </Text>
        <Text style={styles.outcome}>{isClear ? '未发现待处理事项' : '存在待处理事项'}</Text>
      </View>
      <Detection isClear={isClear} size={100} />
    </View>
    <View style={styles.edge} />
  </LinearGradient>
);

/** Nobody leaves before everything is handed over. */
@observer
export class PersonnelDepartureDetectionScreen extends BaseScreen<BacklogParams> {
  store = new DepartureDetectionStore(this.params.userId);

  componentDidMount() {
    void this.store.fetchData();
  }

  goOn = () => this.props.navigation.replace('PersonnelConfirmScreen', this.params);

  renderUnknown() {
    return (
      <>
        <OwnTopBar title={TITLE} color="#000" style={styles.bar} />
        {this.store.error && (
          <LGButton colors={BLUE_GRADIENT} style={styles.button} onPress={this.store.fetchData}>
            重新进行离职安全检测
          </LGButton>
        )}
      </>
    );
  }

  render() {
    const { loading, isClear, detectionData, activeSections, toggle } = this.store;
    return (
      <View style={styles.page}>
        <FocusStatusBar />
        {loading ? (
          this.renderUnknown()
        ) : (
          <>
            <Result name={this.params.name} isClear={isClear} />
            <ScrollView>
              {detectionData.map((panel, index) => (
                <DetectionPanel key={panel.title} panel={panel} isOpen={activeSections.includes(index)} onPress={() => toggle(index)} />
              ))}
              <LGButton colors={BLUE_GRADIENT} style={styles.button} disabled={!isClear} onPress={this.goOn}>
                下一步
              </LGButton>
            </ScrollView>
          </>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  bar: { marginTop: containerMarginTop },
  result: { height: containerMarginTop + 176 },
  said: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20, paddingBottom: 18 },
  texts: { flex: 1, gap: 8 },
  about: { fontSize: 14, color: theme.color_text_base_inverse },
  outcome: { fontSize: 18, fontWeight: '800', color: theme.color_text_base_inverse },
  edge: { height: 15, borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: theme.fill_base },
  button: { marginVertical: 40, marginHorizontal: 30 },
});
