import { StyleSheet } from 'react-native';
import { CardPage, RecordCard } from '../../../crm/CardPage';
import { theme } from '../../../ui/theme';
import { type OrderPurchaseRecord, OrderType } from '../api/OrderDetail';
import { FactRow } from '../shared/FactRow';
import { ProgressSteps } from '../shared/ProgressSteps';
import { BlockTitle, BoughtCardBlock, RecommendRow, Terms } from './OrderParts';
import { boughtTermsOf } from './terms';

/** A paid order as it was bought. */
export function PurchaseRecordTab({ orderInfo }: { tabLabel: string; orderInfo: OrderPurchaseRecord }) {
  const { type, ordersName, recommendId, periodCards, purchaseProgresses } = orderInfo;
  const isKnown = type === OrderType.hours || type === OrderType.lessons;
  return (
    <CardPage>
      <BlockTitle title={`${ordersName}订单基本信息`} />
      {isKnown && (
        <RecordCard style={styles.card}>
          <FactRow label="订单名称:" lines={2}>
            {ordersName}
          </FactRow>
          <Terms terms={boughtTermsOf(orderInfo)} />
          <RecommendRow recommendId={recommendId} />
        </RecordCard>
      )}
      <BlockTitle title="课时卡信息" />
      {isKnown && periodCards?.map((card, index) => <BoughtCardBlock key={index} card={card} priceUnit="元" />)}
      <BlockTitle title="购买进度" />
      {purchaseProgresses && (
        <RecordCard style={styles.card}>
          <ProgressSteps steps={purchaseProgresses} />
        </RecordCard>
      )}
    </CardPage>
  );
}

const styles = StyleSheet.create({ card: { padding: theme.h_spacing_lg } });
