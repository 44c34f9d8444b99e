import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { AuditDetailViews } from '../forms/audit/AuditDetailViews';
import type { ScreenProps } from '../navigation/routeTypes';
import { AuditApi } from '../services/approvals/AuditApi';
import { theme } from '../ui/theme';

const records = {
  全部字段: { formId: 'approval-14', type: 'approving' },
  待我审批: { formId: 'approval-1', type: 'approving' },
  会签: { formId: 'approval-2', type: 'approving' },
  我的申请: { formId: 'approval-3', type: 'mineApprove' },
  已通过: { formId: 'approval-4', type: 'approved' },
  已拒绝: { formId: 'approval-5', type: 'approved' },
  已撤销: { formId: 'approval-6', type: 'mineApprove' },
  无流程: { formId: 'approval-7', type: 'recordReadonly' },
};

/** The sandbox's approvals in their states: log in as the first person before opening it. */
export const ApprovalScreen = ({ navigation }: ScreenProps) => (
  <>
    <ScrollView horizontal style={styles.states}>
      {Object.entries(records).map(([state, params]) => (
        <TouchableOpacity key={state} style={styles.state} onPress={() => navigation.setParams(params)}>
          <Text style={{ color: theme.brand_primary }}>{state}</Text>
        </TouchableOpacity>
      ))}
    </ScrollView>
    <AuditDetailViews navigation={navigation} requests={AuditApi} currentUserId="u0001" />
  </>
);

const styles = StyleSheet.create({
  states: { flexGrow: 0, backgroundColor: theme.fill_base },
  state: { padding: 12 },
});
