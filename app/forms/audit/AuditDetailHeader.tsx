import { StyleSheet, Text, View } from 'react-native';
import { AuditStatus } from '../../services/approvals/AuditDetailInterFace';
import { theme } from '../../ui/theme';
import { AvatarView } from '../../ui/views/AvatarView';
import { Artwork, stamps } from './artwork';

const underWay = { text: '审批中', color: '#F5A623' };

const states: { [status in AuditStatus]?: { text: string; color: string } } = {
  [AuditStatus.PENDING]: underWay,
  [AuditStatus.APPROVING]: underWay,
  [AuditStatus.APPROVED]: { text: '审批通过', color: '#99CB61' },
  [AuditStatus.REJECTED]: { text: '审批拒绝', color: '#E57381' },
  [AuditStatus.CANCEL]: { text: '已撤销', color: '#9B9B9B' },
};

interface AuditDetailHeaderProps {
  startUserName: string;
  auditStatus: `${AuditStatus}`;
}

export function AuditDetailHeader({ startUserName, auditStatus }: AuditDetailHeaderProps) {
  const state = states[auditStatus as AuditStatus];
  return (
    <View style={styles.header}>
      <AvatarView name={startUserName} size={50} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {startUserName}
        </Text>
        {state && <Text style={[styles.state, { color: state.color }]}>{state.text}</Text>}
      </View>
    </View>
  );
}

/** The stamp lies above the record and lets touches through. */
export const AuditResultStamp = ({ auditStatus }: { auditStatus: `${AuditStatus}` }) => (
  <View pointerEvents="none" style={styles.stamp}>
    <Artwork picture={stamps[auditStatus as AuditStatus]} size={95} />
  </View>
);

const styles = StyleSheet.create({
  header: {
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  texts: { maxWidth: '52%', marginLeft: 12 },
  name: { fontSize: 16, lineHeight: 22, color: theme.color_text_base },
  state: { marginTop: 2, fontSize: 13, lineHeight: 18 },
  stamp: { position: 'absolute', top: 7, right: 17, zIndex: 1 },
});
