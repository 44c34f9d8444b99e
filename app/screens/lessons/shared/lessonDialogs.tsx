import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { SignStatistics } from '../../../services/timetables/CourseRecord';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';

export enum SignType {
  ADHERE_BEGIN_CLASS = 'adhereBeginClass',
  GO_TO_SIGN = 'goToSign',
}

export enum ConsumeType {
  CONFIRM = 'confirm',
}

const no = (isCharged: boolean) => (isCharged ? '' : '不');

/** Its cross is the only way out on phones without a back key: the one button charges the lesson. */
const Rules = ({ statistics, onClose }: { statistics: SignStatistics; onClose: () => void }) => {
  const { type, truantConsume, leaveConsume, truant, unSignIn, leave, signIn } = statistics;
  return (
    <View style={styles.rules}>
      <View style={styles.head}>
        <Text style={[styles.title, styles.type]}>【{type}】消课规则：</Text>
        <TouchableOpacity accessibilityRole="button" accessibilityLabel="关闭" hitSlop={12} onPress={onClose}>
          <Icon name="guanbi" size={16} color={theme.color_text_caption} />
        </TouchableOpacity>
      </View>
      <Text style={styles.text}>
        旷课状态{no(truantConsume)}消课，请假状态{no(leaveConsume)}消课
      </Text>
      <Text style={styles.title}>当前班组：</Text>
      <Text style={styles.text}>
        旷课{truant}人，<Text style={unSignIn > 0 && styles.missing}>未签到{unSignIn}人</Text>，请假{leave}人，已签到{signIn}人
      </Text>
    </View>
  );
};

const CLOSED = 'The dialog was closed';

export const Util = {
  /** Asks whether the lesson shall begin although the roll was not called. */
  alertSign: () =>
    new Promise<SignType>((resolve, reject) =>
      ModalAlert({
        content: '上课之前是否进行学员签到，确保学员都来上课',
        cancelStr: '坚持上课',
        cancelOnPress: () => resolve(SignType.ADHERE_BEGIN_CLASS),
        confirmStr: '前去点名',
        onPress: () => resolve(SignType.GO_TO_SIGN),
        onBackKey: () => reject(new Error(CLOSED)),
      }),
    ),

  /** Shows who will pay for a lesson. */
  alertConsume: (statistics: SignStatistics) =>
    new Promise<ConsumeType>((resolve, reject) => {
      const onBackKey = () => reject(new Error(CLOSED));
      const onClose = () => {
        close();
        onBackKey();
      };
      const close = ModalAlert({
        type: ModalType.onlyOne,
        isQuestion: true,
        content: <Rules statistics={statistics} onClose={onClose} />,
        confirmStr: statistics.unSignIn ? '前去点名' : '消课',
        onPress: () => resolve(ConsumeType.CONFIRM),
        onBackKey,
      });
    }),
};

const styles = StyleSheet.create({
  rules: { alignSelf: 'stretch', gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  type: { flex: 1 },
  title: { marginTop: 4, fontSize: 16, lineHeight: 24, color: theme.color_text_base },
  text: { fontSize: 14, lineHeight: 22, color: theme.color_text_paragraph },
  missing: { color: '#DB5956' },
});
