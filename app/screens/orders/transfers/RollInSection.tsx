import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { CardFace, CardText } from '../shared/CardFace';
import { FactRow } from '../shared/FactRow';
import type { TransferClassStore } from './TransferClassStore';

/** The card that receives the hours, or the button to choose one. */
export const RollInSection = observer(({ store, onChoose }: { store: TransferClassStore; onChoose: () => void }) => {
  const { selectPeriodInfo: card, totalRefundCount, rollInGivePeriod, deleteSelect } = store;
  const choose = (
    <TouchableOpacity accessibilityRole="button" hitSlop={8} style={[styles.choose, !card && styles.wide]} onPress={onChoose}>
      <Text style={styles.chooseText}>+选择课时卡</Text>
    </TouchableOpacity>
  );
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text style={styles.title}>转入课时卡信息</Text>
        {card && choose}
      </View>
      {card ? (
        <>
          <View style={styles.card}>
            <CardFace avatar={card.avatar} name={card.name} nameLines={1}>
              <CardText>科目: {card.subject}</CardText>
            </CardFace>
            <TouchableOpacity accessibilityRole="button" accessibilityLabel="删除转入课时卡" hitSlop={12} onPress={deleteSelect}>
              <Icon name="shanchu1" size={20} color="#FF3F56" />
            </TouchableOpacity>
          </View>
          <FactRow label="转入课时（课时）">{totalRefundCount}</FactRow>
          <FactRow label="预计赠送课时（课时）">{rollInGivePeriod}</FactRow>
        </>
      ) : (
        choose
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { padding: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  head: { minHeight: 30, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  choose: {
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 4,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.brand_primary,
  },
  wide: { alignSelf: 'center', width: '80%', height: 44, marginVertical: 12 },
  chooseText: { fontSize: 14, color: theme.brand_primary },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 12 },
});
