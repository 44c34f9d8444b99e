import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AuditStepNode } from '../../../services/approvals/AuditDetailInterFace';
import { theme } from '../../../ui/theme';
import { nodeViews } from './nodes';

/** The timeline of an approval. */
export const AuditStepList = memo(function AuditStepList({ auditStepsData }: { auditStepsData: AuditStepNode[] }) {
  if (!auditStepsData.length) return null;
  return (
    <View style={styles.list}>
      {auditStepsData.map((node, index) => {
        const Node = nodeViews[node.type];
        return Node && <Node key={index} auditStepData={node} hideEdgeLine={index === auditStepsData.length - 1} />;
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  list: { marginTop: 10, paddingHorizontal: theme.h_spacing_lg, paddingTop: 16, backgroundColor: theme.fill_base },
});
