import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigate } from '../navigation/NavigationService';
import { ParentApi } from '../services/crm/ParentApi';
import type { PhoneCallRecord } from '../services/crm/PhoneCallRecord';
import { Time } from '../services/utils/Time';
import { theme } from '../ui/theme';
import { SvgView } from '../ui/views/SvgView';
import type { ParentTab } from './ParentTab';
import { RecentRecords } from './RecentRecords';
import { RecentRecordsStore } from './RecentRecordsStore';

const OUTGOING = 2;
/** The list of calls and a call's own screen serve students too. */
const PARENT = 1;

function CallRow({ call }: { call: PhoneCallRecord }) {
  const { callType, contactNumber, createdAt, operator, callLastsTime } = call;
  const open = () => navigate('CallRecodeVisitForm', { type: PARENT, item: { ...call, parent: call.calleeNum } });
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={open}>
      <View style={styles.line}>
        <SvgView checked={callType === OUTGOING} name={['huchu', 'huru']} color={['#5FC329', '#3296FA']} size={16} />
        <Text style={styles.number}>{contactNumber}</Text>
        {!!createdAt && <Text style={styles.detail}>{Time.getRelativeTime(createdAt)}</Text>}
      </View>
      <View style={styles.line}>
        <Text numberOfLines={1} style={[styles.detail, styles.operator]}>
          操作人：{operator}
        </Text>
        <Text style={styles.detail}>时长：{callLastsTime ? Time.getTimeStr(callLastsTime) : '0'}</Text>
      </View>
    </TouchableOpacity>
  );
}

export interface ParentCallTabProps extends ParentTab {
  /** Handed on to the list of all calls. */
  name?: string;
}

export function ParentCallTabView({ id, name }: ParentCallTabProps) {
  const [store] = useState(() => new RecentRecordsStore('获取通话记录...', () => ParentApi.parentCall({ id }, 1, 10)));
  return (
    <RecentRecords
      store={store}
      renderRow={(call) => <CallRow call={call} />}
      onMore={() => navigate('CallRecordListScreen', { id, name, type: PARENT })}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: theme.h_spacing_lg, paddingVertical: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  number: { flex: 1, fontSize: 15, color: theme.color_text_base },
  operator: { flex: 1 },
  detail: { fontSize: 12, color: theme.color_text_caption },
});
