import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { renderParentTabBar } from '../../../crm/parents/parentTabBar';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { theme } from '../../../ui/theme';
import { Loaded } from '../../../ui/views/Loaded';
import { CurrentInfoTab } from './CurrentInfoTab';
import type { OrderDetailParams } from './MyOrderDetailStore';
import { MyOrderPaidDetailStore } from './MyOrderPaidDetailStore';
import { OrderPage } from './OrderPage';
import { OrderStudentCard } from './OrderStudentCard';
import { PurchaseRecordTab } from './PurchaseRecordTab';

/** A paid order: where its hours are now, and how it was bought. */
@observer
export class MyOrderPaidDetailScreen extends BaseScreen<OrderDetailParams> {
  store = new MyOrderPaidDetailStore(this.params, this.props.route.key);

  render() {
    const { store } = this;
    return (
      <OrderPage>
        <Loaded data={store.data} load={store.load} loadsOnFocus>
          {({ curInfo, orderInfo, dutyPersons }) => (
            <>
              <View style={styles.student}>
                <OrderStudentCard order={curInfo} gradeLabel="签约年级:" dutyPersons={dutyPersons} />
              </View>
              <SwipeTabs renderTabBar={renderParentTabBar}>
                <CurrentInfoTab
                  tabLabel="当前信息"
                  data={curInfo}
                  hideActions={this.params.hideActions}
                  onRefundParams={store.paramsToNext}
                />
                <PurchaseRecordTab tabLabel="购买记录" orderInfo={orderInfo} />
              </SwipeTabs>
            </>
          )}
        </Loaded>
      </OrderPage>
    );
  }
}

const styles = StyleSheet.create({ student: { paddingTop: 4, paddingHorizontal: theme.h_spacing_lg } });
