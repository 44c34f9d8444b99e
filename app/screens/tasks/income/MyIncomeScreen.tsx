import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import type { ProfitType } from './api';
import { IncomeDetailList } from './IncomeDetailList';
import { IncomeSummaryHeader } from './IncomeSummaryHeader';
import { MyIncomeStore } from './MyIncomeStore';
import { ProfitTheme } from './ProfitTheme';

export class MyIncomeScreen extends BaseScreen<{ profitType: ProfitType; profitName?: string }> {
  store = new MyIncomeStore(this.params.profitType);

  render() {
    const { store } = this;
    const [sent, waiting] = store.lists;
    return (
      <View style={styles.page}>
        <FocusStatusBar barStyle="light-content" backgroundColor={ProfitTheme.getStatusBarColor(store.profitType)} />
        <IncomeSummaryHeader store={store} profitName={this.params.profitName ?? ''} />
        <SwipeTabs isEager>
          <IncomeDetailList tabLabel="已发放明细" income={store} store={sent} />
          <IncomeDetailList tabLabel="待发放明细" income={store} store={waiting} />
        </SwipeTabs>
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
