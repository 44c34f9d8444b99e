import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { type ExamPaperInfo, UNLIMITED } from '../../../services/tasks/Exam';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { Icon } from '../../../ui/icons';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { theme } from '../../../ui/theme';
import { BLUE_GRADIENT, LGButton } from '../../../ui/views/LGButton';
import { Loaded } from '../../../ui/views/Loaded';
import { FooterSpacer } from '../shared/FooterSpacer';

const Figure = ({ value, unit, caption }: { value: string | number; unit?: string; caption: string }) => (
  <View style={styles.figure}>
    <Text style={styles.value}>
      {value}
      {unit && <Text style={styles.unit}>{unit}</Text>}
    </Text>
    <Text style={styles.caption}>{caption}</Text>
  </View>
);

/** What the user should know before beginning an exam. */
@observer
export class TaskExamDescScreen extends BaseScreen<{ eventId: string }> {
  /** The paper's name follows as soon as it has loaded. */
  static options = { title: '' };
  static formatCount = (count: number) => (count === UNLIMITED ? '不限' : count);

  store = new RecordStore('数据加载中', () => GrowthTaskApi.GetExamDetails(this.params.eventId));

  begin = () => this.screen.replaceBy('TaskExamScreen', { eventId: this.store.data!.eventId });

  renderDetails = ({ paperName, maxTime, totalScore, passingScore = 0, retestCount = 0, description }: ExamPaperInfo) => {
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <Header title={paperName} />
        <Text style={styles.heading}>考试要求</Text>
        <View style={styles.figures}>
          <Figure value={maxTime || '不限'} unit={maxTime ? '分钟' : undefined} caption="考试时长" />
          <Figure value={totalScore} caption="总分" />
          <Figure value={passingScore} caption="合格分数" />
          <Figure value={TaskExamDescScreen.formatCount(retestCount)} caption="剩余考试次数" />
        </View>
        <Text style={styles.heading}>考试说明</Text>
        <Text style={styles.description}>{description || '无'}</Text>
        <View style={styles.hint}>
          <Icon name="gantan" size={14} color={AMBER} style={styles.mark} />
          <Text style={styles.warning}>温馨提示：考试一旦开始，中途退出或计时结束，统一视为提交试卷。</Text>
        </View>
        <LGButton colors={BLUE_GRADIENT} onPress={this.begin}>
          开始考试
        </LGButton>
        <FooterSpacer />
      </ScrollView>
    );
  };

  render() {
    return (
      <View style={styles.page}>
        <Loaded data={this.store.data} load={this.store.load}>
          {this.renderDetails}
        </Loaded>
      </View>
    );
  }
}

const AMBER = '#FF8A00';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  content: { padding: 20 },
  heading: { fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  figures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: 16,
    marginBottom: 28,
    paddingBottom: 20,
    borderRadius: 10,
    backgroundColor: '#F5F9FF',
  },
  figure: { width: '50%', alignItems: 'center', paddingTop: 20 },
  value: { height: 36, fontSize: 28, lineHeight: 36, fontWeight: 'bold', color: theme.brand_primary },
  unit: { fontSize: 13, fontWeight: 'normal' },
  caption: { marginTop: 4, fontSize: 13, color: theme.color_text_caption },
  description: { marginTop: 12, fontSize: 15, lineHeight: 24, color: theme.color_text_paragraph },
  hint: { flexDirection: 'row', marginTop: 28, marginBottom: 20 },
  mark: { marginTop: 3, marginRight: 6 },
  warning: { flex: 1, fontSize: 13, lineHeight: 20, color: AMBER },
});
