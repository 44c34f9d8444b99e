import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { AuditStatus, FormDetailNavigateType, LocalAuditNodeStatus } from '../../services/approvals/AuditDetailInterFace';
import { Icon } from '../../ui/icons';
import { theme } from '../../ui/theme';

interface BottomColumnViewProps {
  auditStatus: `${AuditStatus}`;
  navigateType?: `${FormDetailNavigateType}`;
  /** What the reader has decided. */
  currentUserFlowTask: LocalAuditNodeStatus;
  refuseHandle: () => void;
  confirmHandle: () => void;
  cancelHandle: () => void;
}

const { APPROVING, MINE_APPROVE } = FormDetailNavigateType;

/** Whether there is nothing left that the reader can do. */
export function isOver({
  auditStatus,
  navigateType,
  currentUserFlowTask,
}: Pick<BottomColumnViewProps, 'auditStatus' | 'navigateType' | 'currentUserFlowTask'>) {
  if (auditStatus === 'cancel' || auditStatus === 'approved' || auditStatus === 'rejected') return true;
  if (auditStatus === 'approving' && navigateType !== MINE_APPROVE) return true;
  return currentUserFlowTask === LocalAuditNodeStatus.SUCCESS || currentUserFlowTask === LocalAuditNodeStatus.ERROR;
}

/** What the reader can do with the record, if anything. */
export function BottomColumnView(props: BottomColumnViewProps) {
  const { navigateType, refuseHandle, confirmHandle, cancelHandle } = props;
  if (isOver(props)) return null;
  if (navigateType === APPROVING)
    return (
      <View style={styles.bar}>
        <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={refuseHandle}>
          <Text style={[styles.text, styles.refuse]}>拒绝</Text>
        </TouchableOpacity>
        <View style={styles.between} />
        <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={confirmHandle}>
          <Text style={[styles.text, styles.confirm]}>同意</Text>
        </TouchableOpacity>
      </View>
    );
  if (navigateType !== MINE_APPROVE) return null;
  return (
    <View style={styles.bar}>
      <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={cancelHandle}>
        <Icon name="revocation" width={23} height={20} style={styles.icon} />
        <Text style={[styles.text, styles.cancel]}>撤销</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 50 + FooterHeight,
    paddingBottom: FooterHeight,
    flexDirection: 'row',
    backgroundColor: theme.fill_base,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  between: { width: StyleSheet.hairlineWidth, backgroundColor: theme.border_color_base },
  icon: { marginRight: 8 },
  text: { fontSize: 16 },
  refuse: { color: '#6C6C6C' },
  confirm: { color: '#17AAFF' },
  cancel: { color: '#9B9B9B' },
});
