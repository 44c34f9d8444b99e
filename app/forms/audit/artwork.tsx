import { StyleSheet, View } from 'react-native';
import { SvgText } from '../../native/SvgText';
import { AuditStatus, LocalAuditNodeStatus } from '../../services/approvals/AuditDetailInterFace';
import { Icon, type IconName } from '../../ui/icons';
import { tickedDisc } from '../../ui/icons/marks/choice';
import { stamp } from '../../ui/icons/marks/stamps';
import { svg } from '../../ui/icons/svg';

const disc = (mark: string) =>
  svg(
    24,
    24,
    `<circle cx="12" cy="12" r="10" fill="currentColor"/>
    <path d="${mark}" stroke="#fff" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

export const badges: { [status in LocalAuditNodeStatus]?: { text: string; color: string } } = {
  [LocalAuditNodeStatus.SUCCESS]: { text: tickedDisc, color: '#5FC329' },
  [LocalAuditNodeStatus.ERROR]: { text: disc('M8.5 8.5l7 7M15.5 8.5l-7 7'), color: '#FD4056' },
  [LocalAuditNodeStatus.DOING]: { text: disc('M12 7v5.4l3.2 2'), color: '#F5A623' },
};

export const stamps: { [status in AuditStatus]?: { text: string; color: string } } = {
  [AuditStatus.REJECTED]: { text: stamp('已拒绝'), color: '#FD4056' },
  [AuditStatus.APPROVED]: { text: stamp('已通过'), color: '#5FC329' },
  [AuditStatus.CANCEL]: { text: stamp('已撤销'), color: '#9B9B9B' },
};

export const Artwork = ({ picture, size }: { picture?: { text: string; color: string }; size: number }) =>
  picture ? (
    <View style={{ width: size, height: size }}>
      <SvgText {...picture} />
    </View>
  ) : null;

/** The round picture of a step with several people. */
const head = (name: IconName, backgroundColor: string) => (
  <View style={[styles.head, { backgroundColor }]}>
    <Icon name={name} size={22} color="#fff" />
  </View>
);

const styles = StyleSheet.create({ head: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' } });

export const severalSigners = head('gongxiangren', '#F7B500');
export const carbonCopy = head('fenxiang', '#7E8EF0');
