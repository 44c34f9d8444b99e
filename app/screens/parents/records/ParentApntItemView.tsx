import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { endAppointment } from '../../../crm/visits/currentVisit';
import { VisitFrame, visitStyles, visitTime } from '../../../crm/visits/VisitRow';
import { navigate } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { MyVisitApi } from '../../../services/visits/MyVisitApi';
import { type ParentVisitRecord, VisitListType } from '../../../services/visits/VisitRecord';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { theme } from '../../../ui/theme';

interface ParentApntItemProps {
  item: ParentVisitRecord;
  disableEdit?: boolean;
  parentId?: string;
  /** Called once the appointment is gone. */
  delCallback?: (id: string) => void;
  style?: StyleProp<ViewStyle>;
}

const askToDelete = (id: string, onDeleted?: (id: string) => void) =>
  ModalAlert({
    content: '确定删除此预约到访么？',
    cancelStyle: { color: '#848484' },
    async onPress() {
      // A refusal means that a colleague was quicker.
      if (!(await endAppointment(id, MyVisitApi.deleteVisit))) return void emitAppEvent('ParentVisitNoti');
      onDeleted?.(id);
      emitAppEvent('ParentApntDeleted');
    },
  });

/** An appointment. Until the parent has come or stayed away it can be deleted. */
export function ParentApntItemView({ item, disableEdit, parentId, delCallback, style }: ParentApntItemProps) {
  const canDelete = item.status === VisitListType.reservation;
  return (
    <View>
      <VisitFrame
        visit={item}
        style={style}
        onPress={() => navigate('ParentApntDetailScreen', { data: item, disableEdit, ...(parentId && { parentId }) })}
      >
        <View style={[styles.texts, canDelete && styles.besideButton]}>
          <Text numberOfLines={1} style={visitStyles.detail}>
            邀约人:{item.inviter}
          </Text>
          <Text style={visitStyles.faint}>添加时间:{visitTime(item.createdAt)}</Text>
        </View>
      </VisitFrame>
      {/* Within the row's own button a screen reader would not find it. */}
      {canDelete && (
        <View style={styles.place}>
          <TouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.delete} onPress={() => askToDelete(item.id, delCallback)}>
            <Text style={styles.deleteText}>删除预约</Text>
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 4 },
  besideButton: { paddingRight: 80 },
  /** Stands at the right of all lines but the first. */
  place: {
    position: 'absolute',
    right: theme.h_spacing_lg,
    top: 0,
    bottom: 0,
    paddingTop: 24,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  delete: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, borderWidth: 1, borderColor: theme.border_color_base },
  deleteText: { fontSize: 12, color: theme.color_text_paragraph },
});
