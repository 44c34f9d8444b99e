import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import type { ParentDetailStore } from './ParentDetailStore';

const Action = ({ icon, title, onPress }: { icon: IconName; title: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.action} onPress={onPress}>
    <Icon name={icon} size={30} />
    <Text style={styles.title}>{title}</Text>
  </TouchableOpacity>
);

/** The buttons below a parent's detail. */
export const ParentActionBar = observer(({ store, isUnsigned }: { store: ParentDetailStore; isUnsigned?: boolean }) => (
  <View style={styles.bar}>
    <Action icon="parent_followIcon" title="跟进记录" onPress={store.addTrackRecord} />
    <Action icon="parent_appointmentIcon" title="预约到访" onPress={store.addApntAction} />
    <Action icon="parent_askIcon" title="咨询记录" onPress={store.addConsultationRecord} />
    {store.isOwner && <Action icon="parent_transferIcon" title="转让" onPress={store.transferAction} />}
    {isUnsigned && <Action icon="parent_giveUpIcon" title="放弃" onPress={store.giveUpAction} />}
  </View>
));

const styles = StyleSheet.create({
  bar: {
    height: 60 + FooterHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingBottom: FooterHeight,
    backgroundColor: theme.fill_base,
  },
  action: { minWidth: 52, alignItems: 'center', gap: 3 },
  title: { fontSize: 10, color: theme.color_text_paragraph },
});
