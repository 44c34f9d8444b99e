import { observer } from 'mobx-react';
import { Pressable, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { fenToYuan } from '../../../services/utils/money';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { ImageView } from '../../../ui/views/ImageView';
import { WindowModal } from '../../../ui/views/WindowModal';
import { SectionType } from '../api/Commodity';
import type { AddOrderStore } from './AddOrderStore';
import { BAR_HEIGHT } from './BottomBar';
import type { SelectedLine, SelectionEntry } from './selection';

const FINGER = { top: 12, bottom: 12, left: 12, right: 12 };

interface LineProps {
  line: SelectedLine;
  /** Missing for a part of a package. */
  onDelete?: () => void;
}

const Line = ({ line: { avatar, name, periodHours, price }, onDelete }: LineProps) => (
  <View style={styles.line}>
    <ImageView source={{ uri: avatar }} style={styles.picture} />
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <Text style={styles.hours}>{periodHours}课时</Text>
    <Text style={styles.price}>¥{fenToYuan(price * periodHours)}</Text>
    <View style={styles.delete}>
      {onDelete && (
        <TouchableOpacity accessibilityRole="button" accessibilityLabel={`删除${name}`} hitSlop={FINGER} onPress={onDelete}>
          <Icon name="quxiao" size={18} color={theme.color_text_caption} />
        </TouchableOpacity>
      )}
    </View>
  </View>
);

interface EntryProps {
  store: AddOrderStore;
  entry: SelectionEntry;
  isOdd: boolean;
}

function Entry({ store, entry, isOdd }: EntryProps) {
  const { id, name, type, children, periodHours, bonus, price } = entry;
  const section = store.orderList!.findIndex((one) => one.id === id);
  return (
    <View>
      <View style={[styles.head, isOdd && styles.oddHead]}>
        <Text numberOfLines={1} style={styles.title}>
          {name}
        </Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="删除订单"
          hitSlop={FINGER}
          style={styles.remove}
          onPress={() => store.delOrder(id)}
        >
          <Icon name="shanchu1" size={15} color={theme.color_text_caption} />
          <Text style={styles.hours}>删除订单</Text>
        </TouchableOpacity>
      </View>
      {children.map((line) => (
        <Line key={line.id} line={line} onDelete={type === SectionType.pkg ? undefined : () => store.delPeriod(line.id, section)} />
      ))}
      <Text numberOfLines={1} style={styles.sum}>
        共{periodHours}课时{bonus > 0 && ` 预计赠送${bonus}课时`} 合计:{fenToYuan(price)}元
      </Text>
    </View>
  );
}

/** All that was chosen, over the screen. */
export const SelectedOrders = observer(({ store }: { store: AddOrderStore }) => {
  const close = () => store.setOrderListModalVisible(false);
  // A hidden panel would be drawn again after every key.
  if (!store.orderListModalVisible) return null;
  return (
    <WindowModal onClose={close}>
      <Pressable accessibilityLabel="关闭" style={styles.above} onPress={close} />
      <ScrollView style={styles.panel}>
        {store.selectedOrders.map((entry, index) => (
          <Entry key={entry.id} store={store} entry={entry} isOdd={index % 2 === 1} />
        ))}
      </ScrollView>
      <Pressable style={styles.below} onPress={close} />
    </WindowModal>
  );
});

const DIM = '#00000066';

const styles = StyleSheet.create({
  above: { flex: 1, backgroundColor: DIM },
  below: { height: BAR_HEIGHT, backgroundColor: DIM },
  panel: { flexGrow: 0, maxHeight: 418, backgroundColor: theme.fill_base },
  head: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: '#FFF0F0',
  },
  oddHead: { backgroundColor: '#FFF6E8' },
  title: { flex: 1, fontSize: 14, fontWeight: 'bold', color: theme.color_text_base },
  remove: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  line: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: theme.h_spacing_lg },
  picture: { width: 36, height: 36, borderRadius: 4 },
  name: { flex: 1, fontSize: 14, color: theme.color_text_base },
  hours: { fontSize: 13, color: theme.color_text_caption },
  price: { fontSize: 14, color: '#FF781B' },
  delete: { width: 18 },
  sum: { paddingHorizontal: theme.h_spacing_lg, paddingBottom: 12, fontSize: 13, color: theme.color_text_paragraph, textAlign: 'right' },
});
