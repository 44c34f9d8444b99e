import { Button, List } from '@ant-design/react-native';
import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { FieldRow, rowInField } from '../../../forms/rows';
import { DateEntry, type DateEntryProps } from '../../../forms/rows/DateEntry';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';
import type { SearchChatHistoryStore } from './SearchChatHistoryStore';

const IconPlus = require('@tabler/icons-react-native/IconCirclePlus').default;

const EARLIEST = '2015-08-06';

const DateRow = (props: DateEntryProps) => (
  <FieldRow>
    <DateEntry {...props} placeholder="请选择" minDate={EARLIEST} maxDate={dayjs().endOf('day')} />
  </FieldRow>
);

/** The filters of the chat history: senders and dates. */
export const HistoryFilterPanel = observer(({ store }: { store: SearchChatHistoryStore }) => {
  const { selectedPerson, startDate, endDate } = store;
  return (
    <View style={styles.cover}>
      <View style={styles.panel}>
        <FieldRow>
          <List.Item arrow="horizontal" styles={rowInField} onPress={store.onSelectSender}>
            <View style={styles.senders}>
              <Text style={styles.label}>发送人</Text>
              {selectedPerson.length ? (
                selectedPerson.map(({ id, name, avatar }) => <AvatarView key={id} uri={avatar} name={name} size={30} />)
              ) : (
                <IconPlus size={26} color={theme.color_icon_base} strokeWidth={1.5} />
              )}
            </View>
          </List.Item>
        </FieldRow>
        {/* Both days belong to the range. */}
        <DateRow label="开始日期" value={startDate} onChange={(day) => store.onChangeStartDate(dayjs(day).startOf('day').toDate())} />
        <DateRow label="截止日期" value={endDate} onChange={(day) => store.onChangeEndDate(dayjs(day).endOf('day').toDate())} />
        <View style={styles.buttons}>
          <Button style={styles.button} onPress={store.onResetCondition}>
            重置条件
          </Button>
          <Button type="primary" style={styles.button} onPress={store.onConfirm}>
            确定
          </Button>
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: '#00000080' },
  panel: { backgroundColor: theme.fill_base },
  senders: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  label: { flex: 1, fontSize: theme.font_size_heading, color: theme.color_text_base },
  buttons: { flexDirection: 'row', gap: theme.h_spacing_lg, padding: theme.h_spacing_lg },
  button: { flex: 1 },
});
