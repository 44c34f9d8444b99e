import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../../../ui/theme';
import type { ProgressStep } from '../api/OrderDetail';

/** The index of the step before the first one that is not done; -1 when none is done. */
function currentStep(steps: ProgressStep[]) {
  const next = steps.findIndex(({ operated }) => !operated);
  return (next < 0 ? steps.length : next) - 1;
}

const colorOf = (isDone: boolean) => (isDone ? theme.brand_primary : '#B8B8B8');

/** The progress of a purchase or a refund, as numbered steps. */
export function ProgressSteps({ steps }: { steps: ProgressStep[] }) {
  const current = currentStep(steps);
  return (
    <View>
      {steps.map(({ progress, operated, time, operator }, index) => {
        const color = colorOf(operated);
        const isLast = index === steps.length - 1;
        return (
          <View key={index} style={[styles.step, !isLast && styles.long]}>
            <View style={styles.rail}>
              <View style={[styles.mark, { borderColor: colorOf(index <= current) }]}>
                <Text style={[styles.number, { color }]}>{index + 1}</Text>
              </View>
              {!isLast && <View style={[styles.line, { backgroundColor: colorOf(index < current) }]} />}
            </View>
            <View style={styles.texts}>
              <View style={styles.head}>
                <Text style={[styles.name, { color }]}>{progress}</Text>
                {operated && !!time && <Text style={[styles.small, { color }]}>{dayjs(time).format('YYYY/MM/DD HH:mm')}</Text>}
              </View>
              {operated && !!operator && <Text style={[styles.small, { color }]}>操作人:{operator}</Text>}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const SIZE = 20;

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 10 },
  long: { minHeight: 48, paddingBottom: 4 },
  rail: { width: SIZE, alignItems: 'center' },
  mark: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 11, lineHeight: 14 },
  line: { flex: 1, width: 1, marginVertical: 2 },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: SIZE },
  small: { fontSize: 12, lineHeight: SIZE },
});
