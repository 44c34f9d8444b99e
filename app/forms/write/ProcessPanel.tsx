import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { PlannedTask } from '../../services/approvals/FormApi';
import { Icon } from '../../ui/icons';
import { theme } from '../../ui/theme';
import { AvatarView } from '../../ui/views/AvatarView';
import { GreySpacer } from '../../ui/views/GreySpacer';

/** One step as it is shown. */
export interface ProcessEntry {
  name: string;
  type: PlannedTask['taskType'];
  approvalData: PlannedTask['candidateList'];
  chooseCopyer?: boolean;
}

export const entryOf = ({ taskType, candidateList, chooseCopyer }: PlannedTask): ProcessEntry => ({
  name: taskType === 'copy' ? '抄送人' : '审批人',
  type: taskType,
  approvalData: candidateList ?? [],
  chooseCopyer,
});

const AVATAR = 35;

interface StepProps extends ProcessEntry {
  last: boolean;
  onAdd: () => void;
}

function Step({ name, type, approvalData, chooseCopyer, last, onAdd }: StepProps) {
  const decideTogether = type !== 'or' && type !== 'copy';
  return (
    <View style={styles.step}>
      <View style={styles.rail}>
        <View style={styles.dot} />
        {!last && <View style={styles.line} />}
      </View>
      <View style={styles.content}>
        <Text style={styles.name}>{name}</Text>
        <View style={styles.persons}>
          {approvalData?.map(({ userId, userName }, index) => (
            <View key={userId} style={styles.cell}>
              {index > 0 && decideTogether && <Text style={styles.plus}>+</Text>}
              <AvatarView name={userName} size={AVATAR} color="#3c9ffa" />
              <Text numberOfLines={1} style={styles.person}>
                {userName}
              </Text>
            </View>
          ))}
          {type === 'copy' && chooseCopyer && (
            <TouchableOpacity accessibilityRole="button" accessibilityLabel="添加抄送人" style={styles.cell} onPress={onAdd}>
              <Icon name="tianjia" size={AVATAR} />
            </TouchableOpacity>
          )}
        </View>
      </View>
    </View>
  );
}

interface ProcessPanelProps {
  data: ProcessEntry[];
  /** Called when the user wants to add persons who get a copy. */
  onAdd: () => void;
}

/** Below a form: who will decide on it, and who will be told. */
export function ProcessPanel({ data, onAdd }: ProcessPanelProps) {
  if (!data.length) return null;
  return (
    <>
      <GreySpacer />
      <View style={styles.panel}>
        <Text style={styles.title}>审批流程</Text>
        {data.map((entry, index) => (
          <Step key={index} {...entry} last={index === data.length - 1} onAdd={onAdd} />
        ))}
      </View>
    </>
  );
}

const DOT = 10;

const styles = StyleSheet.create({
  panel: { padding: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  title: { marginBottom: theme.v_spacing_lg, fontSize: 18, color: '#4A4A4A' },
  step: { flexDirection: 'row' },
  rail: { width: DOT, alignItems: 'center' },
  dot: { width: DOT, height: DOT, marginTop: 5, borderRadius: DOT / 2, backgroundColor: '#D8D8D8' },
  line: { flex: 1, width: StyleSheet.hairlineWidth, marginBottom: -5, backgroundColor: '#4a4a4a' },
  content: { flex: 1, marginLeft: theme.h_spacing_md, paddingBottom: theme.v_spacing_lg },
  name: { fontSize: 15, lineHeight: 20, color: '#4a4a4a' },
  persons: { flexDirection: 'row', flexWrap: 'wrap', rowGap: theme.v_spacing_md, marginTop: theme.v_spacing_md },
  cell: { width: 70, alignItems: 'center' },
  plus: { position: 'absolute', left: -4, top: 8, fontSize: 15, lineHeight: 18, color: '#9b9b9b' },
  person: { maxWidth: 66, marginTop: 4, fontSize: 15, lineHeight: 20, color: '#6c6c6c' },
});
