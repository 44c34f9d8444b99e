import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { screenOf } from '../../../navigation/NavigationService';
import { theme } from '../../../ui/theme';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import { Loaded } from '../../../ui/views/Loaded';
import { SubmitButton } from '../../../ui/views/SubmitButton';
import { afterTyping } from '../shared/HoursStepper';
import { RollInSection } from './RollInSection';
import { RollOutCardSection } from './RollOutCardSection';
import { transferSubmission } from './submitTransfer';
import { TransferClassStore, type TransferSource } from './TransferClassStore';

const TransferForm = observer(({ store, showRecords }: { store: TransferClassStore; showRecords: () => void }) => {
  const screen = screenOf(useRoute().key);
  const [submit] = useState(() => afterTyping(transferSubmission(store, showRecords)));
  return (
    <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
      <AskToLeave when={() => store.isBegun} title="是否放弃本次转课申请？" cancelStr="继续填写" confirmStr="放弃" />
      <View style={styles.section}>
        <Text style={styles.title}>可转课课时卡信息</Text>
        {store.cards.map(({ id }, index) => (
          <RollOutCardSection key={id} store={store} index={index} isInFront={screen.isInFront} />
        ))}
      </View>
      <Text style={styles.sum}>转出课时合计：{store.totalRefundCount}课时</Text>
      <RollInSection store={store} onChoose={afterTyping(store.selectPeriod)} />
      <SubmitButton title="确认提交" onPress={submit} />
    </ScrollView>
  );
});

interface TransferClassViewProps {
  tabLabel: string;
  source: TransferSource;
  showRecords: () => void;
}

/** The tab in which hours are transferred to another card. */
export const TransferClassView = observer(({ source, showRecords }: TransferClassViewProps) => {
  const [store] = useState(() => new TransferClassStore(source));
  return (
    <Loaded data={store.applyInfo} load={store.fetchData}>
      {() => <TransferForm store={store} showRecords={showRecords} />}
    </Loaded>
  );
});

const styles = StyleSheet.create({
  section: { padding: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  title: { fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  sum: { padding: theme.h_spacing_lg, fontSize: 14, textAlign: 'right', color: theme.color_text_base },
});
