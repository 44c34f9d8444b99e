import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PunchStatus, type SignType } from '../records';
import { SignButton } from './SignButton';
import { SignResultView } from './SignResultView';
import type { SignStore } from './SignStore';

const BLUE = '#17AAFF';
const GREY = '#D8D8D8';

interface StepProps {
  title: string;
  isActive: boolean;
  isLast?: boolean;
  children?: ReactNode;
}

const Step = ({ title, isActive, isLast, children }: StepProps) => (
  <View style={styles.step}>
    <View style={styles.rail}>
      <View style={[styles.dot, { backgroundColor: isActive ? BLUE : GREY }]} />
      {!isLast && <View style={styles.line} />}
    </View>
    <View style={styles.body}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  </View>
);

interface SignTimeLineProps {
  goWorkTime: string;
  offWorkTime: string;
  go: ReactNode;
  /** The punch at the end of work. Missing until the user has punched in. */
  off?: ReactNode;
}

const SignTimeLine = ({ goWorkTime, offWorkTime, go, off }: SignTimeLineProps) => (
  <View style={styles.steps}>
    <Step title={goWorkTime ? `上班时间 ${goWorkTime}` : '上班打卡'} isActive={!off}>
      {go}
    </Step>
    <Step title={offWorkTime ? `下班时间 ${offWorkTime}` : '下班打卡'} isActive={!!off} isLast>
      {off}
    </Step>
  </View>
);

/** Both punches of the day: those that were made, and the button of the next one. */
export const SignView = observer(function SignView({ store }: { store: SignStore }) {
  const { punches, scheduleData, selectedTime, diffTime, positionStatus } = store;
  const { enableFieldPunch, goWorkSignTime, offWorkSignTime } = scheduleData;

  const renderPunch = (type: SignType, signTime: number) => {
    const data = punches![type];
    if (data.actualSignStatus === PunchStatus.noPunch)
      return (
        <SignButton
          key={type}
          {...{ selectedTime, diffTime, positionStatus, enableFieldPunch, signTime }}
          signType={type}
          onSignButtonClick={store.onSignClick(type)}
        />
      );
    const update = type === 'off' ? store.onOffUpdateSignClick : undefined;
    return <SignResultView data={data} type={type} onAddRemark={store.onAddRemarkClick(type)} onUpdate={update} />;
  };

  const hasCome = punches!.go.actualSignStatus !== PunchStatus.noPunch;
  return (
    <SignTimeLine
      goWorkTime={scheduleData.goWorkSignTimeString}
      offWorkTime={scheduleData.offWorkSignTimeString}
      go={renderPunch('go', goWorkSignTime)}
      off={hasCome && renderPunch('off', offWorkSignTime)}
    />
  );
});

const styles = StyleSheet.create({
  steps: { padding: 20 },
  step: { minHeight: 178, flexDirection: 'row' },
  rail: { width: 20, alignItems: 'center', paddingTop: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  line: { flex: 1, width: 1, backgroundColor: GREY },
  body: { flex: 1, gap: 12, paddingLeft: 8, paddingBottom: 24 },
  title: { fontSize: 14, lineHeight: 20, color: '#9B9B9B' },
});
