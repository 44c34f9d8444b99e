import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { OwnTopBar } from '../../../crm/OwnTopBar';
import { formatTime } from '../../../forms/record/formatters';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { theme } from '../../../ui/theme';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { InWindow } from '../../../ui/window/windowSize';
import { GradientProgressBar } from '../shared/GradientProgressBar';
import { TargetPicture } from './TargetPicture';
import { WorkEventDetailsStore } from './WorkEventDetailsStore';

const looks = {
  completed: { colors: ['#57A5FF', '#2C6CFE'], headline: '恭喜你！\n已完成工作目标！' },
  open: { colors: ['#F5A623', '#FF781B'], headline: '再接再厉！\n继续加油！' },
} as const;

/** How far the user has got with one work target. */
@observer
export class WorkEventDetailsScreen extends BaseScreen<{ id: string; name?: string }> {
  store = new WorkEventDetailsStore(this.params.id);

  componentDidMount() {
    void this.store.initData();
  }

  render() {
    const { workEventObj: event, progress, isCompleted, getValue } = this.store;
    if (!event) return null;
    const { colors, headline } = isCompleted ? looks.completed : looks.open;
    const facts = [
      `执行时间：${formatTime(event.unlockTime, 'YYYY-MM-DD HH:mm')}`,
      `工作事件名称：${event.eventName}`,
      `工作数据：${event.sysPieceSourceName}`,
      `目标完成值：${getValue(event.targetCount)}`,
      `已完成：${getValue(event.completeCount)}`,
    ];
    return (
      <LinearGradient colors={colors} style={styles.page}>
        <FocusStatusBar barStyle="light-content" backgroundColor={colors[0]} />
        <OwnTopBar title={this.params.name ?? ''} />
        <View style={styles.head}>
          <InWindow>{({ width }) => <TargetPicture isReached={isCompleted} size={width} />}</InWindow>
          <Text style={styles.headline}>{headline}</Text>
        </View>
        <View style={styles.card}>
          {facts.map((fact) => (
            <Text key={fact} numberOfLines={1} style={styles.fact}>
              {fact}
            </Text>
          ))}
          <View style={styles.rate}>
            <Text style={styles.fact}>完成率：</Text>
            <GradientProgressBar process={progress} style={styles.track} styleProgress={styles.bar} />
            <Text style={styles.percent}>{progress}%</Text>
          </View>
        </View>
      </LinearGradient>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between' },
  head: { flex: 1, justifyContent: 'center' },
  headline: { position: 'absolute', left: 28, fontSize: 22, lineHeight: 36, fontWeight: 'bold', color: '#fff' },
  card: {
    marginHorizontal: 15,
    marginBottom: 40 + FooterHeight,
    paddingHorizontal: 18,
    paddingVertical: 14,
    borderRadius: 12,
    backgroundColor: theme.fill_base,
  },
  fact: { fontSize: 15, lineHeight: 36, color: theme.color_text_base },
  rate: { flexDirection: 'row', alignItems: 'center' },
  track: { width: '42.5%', height: 7.5, borderRadius: 4 },
  bar: { height: 7.5 },
  percent: { marginLeft: 10, fontSize: 14, color: theme.color_text_caption },
});
