import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LocalAuditNodeStatus } from '../../../services/approvals/AuditDetailInterFace';
import { Icon } from '../../../ui/icons';
import { DashedLine } from '../../record/views/DashedLine';
import { Artwork, badges } from '../artwork';
import { MemberFold } from './MemberFold';

interface AuditNodeViewProps {
  HeadIcon: ReactNode;
  status: LocalAuditNodeStatus;
  title: string;
  time?: string;
  /** The opinion. */
  subtitle?: string;
  members?: { name: string }[];
  sharePersonList?: { userName: string }[];
  /** No step follows. */
  hideEdgeLine?: boolean;
  showAndIcon?: boolean;
}

const LINE = '#E4E4E4';

const isSettled = (status: LocalAuditNodeStatus) => status === LocalAuditNodeStatus.SUCCESS || status === LocalAuditNodeStatus.ERROR;

/** A step of the timeline. The line to the next step is solid when this step is settled, otherwise dashed. */
export function AuditNodeView(props: AuditNodeViewProps) {
  const { HeadIcon, status, title, time, subtitle, members = [], sharePersonList = [], hideEdgeLine, showAndIcon } = props;
  /** True while the members are folded away. */
  const [contentFolding, updateSections] = useState(true);
  const onAccordionButtonPress = () => updateSections(!contentFolding);
  return (
    <View style={styles.node}>
      <View style={styles.rail}>
        <View style={styles.head}>
          {HeadIcon}
          <View style={styles.badge}>
            <Artwork picture={badges[status]} size={12} />
          </View>
        </View>
        {!hideEdgeLine && (
          <View style={[styles.line, isSettled(status) && styles.solid]}>
            {!isSettled(status) && (
              <View style={StyleSheet.absoluteFill}>
                <DashedLine vertical color={LINE} width={2} dashes={[2, 3]} />
              </View>
            )}
          </View>
        )}
      </View>
      <Pressable
        accessibilityRole={members.length ? 'button' : undefined}
        accessibilityState={members.length ? { expanded: !contentFolding } : undefined}
        style={styles.body}
        onPress={onAccordionButtonPress}
      >
        <View style={styles.titleLine}>
          <Text style={styles.title}>{title}</Text>
          <View style={styles.right}>
            {!!members.length && <Icon name={contentFolding ? 'xialajiantou1' : 'shangjiantou'} size={18} color="#6C6C6C" />}
            {!!time && <Text style={styles.time}>{time}</Text>}
          </View>
        </View>
        {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
        {!!sharePersonList.length && (
          <Text style={styles.share}>
            分享给 <Text style={styles.sharePersons}>{sharePersonList.map(({ userName }) => userName).join('、')}</Text>
          </Text>
        )}
        {!contentFolding && <MemberFold members={members} showAndIcon={showAndIcon} />}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  node: { flexDirection: 'row' },
  rail: { width: 40, alignItems: 'center' },
  head: { width: 40, height: 40 },
  badge: { position: 'absolute', right: 0, bottom: 0, borderRadius: 6, backgroundColor: '#fff' },
  line: { flex: 1, width: 2 },
  solid: { backgroundColor: LINE },
  body: { flex: 1, minHeight: 70, paddingLeft: 15, paddingBottom: 18 },
  titleLine: { minHeight: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { maxWidth: 130, fontSize: 15, lineHeight: 20, color: '#4A4A4A' },
  right: { alignItems: 'flex-end' },
  time: { fontSize: 12, color: '#9B9B9B' },
  subtitle: { fontSize: 13, lineHeight: 19, color: '#9B9B9B' },
  share: { marginTop: 4, fontSize: 11, lineHeight: 17, color: '#4A4A4A' },
  sharePersons: { color: '#547EB0' },
});
