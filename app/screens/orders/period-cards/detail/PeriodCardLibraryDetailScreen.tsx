import { observer } from 'mobx-react';
import { StyleSheet, Text } from 'react-native';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { navigate } from '../../../../navigation/NavigationService';
import { type PeriodLibraryRecord, PeriodStatus, periodStatusNames } from '../../../../services/orders/PeriodCardRecord';
import type { DetailsButtonsProps } from '../../../../ui/details/DetailsButtons';
import { type DetailsRow, DetailsView } from '../../../../ui/details/DetailsView';
import { isStrNull } from '../../../../ui/details/formatters';
import { BLUE_GRADIENT } from '../../../../ui/views/LGButton';
import { hours } from '../../shared/hours';
import { OnOrdersChanged } from '../../shared/OnOrdersChanged';
import { residue, validity } from './cardTexts';
import { PeriodLibraryDetailStore, type PeriodLibraryParams } from './PeriodLibraryDetailStore';

const RED_GRADIENT = ['#FF415A', '#FF8181'] as const;

const Status = ({ status }: { status: PeriodStatus }) => (
  <Text style={[styles.status, status === PeriodStatus.PeriodStatusInuse && styles.inUse]}>{periodStatusNames[status] ?? '暂无'}</Text>
);

const rowsOf = (record: PeriodLibraryRecord): DetailsRow[] => [
  { children: '订单编号', extra: record.sourceType ? '无(转课)' : isStrNull(record.sn) },
  { children: '课时卡名称', extra: isStrNull(record.periodCardName) },
  { children: '科目', extra: isStrNull(record.subject) },
  { children: '购买课时', extra: hours(record.buyPeriod) },
  { children: '已消耗购买课时', extra: hours(record.consumedBuyPeriod) },
  { children: '已转出购买课时', extra: hours(record.rollOutTotalPeriod) },
  { children: '剩余购买课时', extra: hours(residue(record)) },
  { children: '退费锁定课时', extra: hours(record.refundLockedPeriod) },
  { children: '已退费课时', extra: hours(record.refundedPeriod) },
  { children: '课时使用有效期', extra: validity(record.periodDateStart, record.periodDateEnd, '-', '暂无') },
  { children: '课时状态', extra: <Status status={record.status} /> },
];

/** One stock-hours record: the hours that one order or one transfer has brought onto a card. */
@observer
export class PeriodCardLibraryDetailScreen extends BaseScreen<PeriodLibraryParams> {
  store = new PeriodLibraryDetailStore(this.params);

  get buttons(): DetailsButtonsProps & { isGoRouter: boolean } {
    const { actions, paramsToNext } = this.store;
    const [refund, transfer] = actions;
    if (!transfer) {
      const button = {
        buttonText: refund,
        buttonColor: RED_GRADIENT,
        routers: 'PeriodRefundScreen',
        toRouterParams: paramsToNext,
      } as const;
      return { isGoRouter: !!refund, ...button };
    }
    return {
      isGoRouter: true,
      buttonText: [refund, transfer],
      buttonType: [1, 1],
      leftButtonColor: RED_GRADIENT,
      buttonColor: BLUE_GRADIENT,
      leftOnPress: () => navigate('PeriodRefundScreen', paramsToNext),
      rightOnPress: () => navigate('PeriodTransferClassScreen', paramsToNext),
    };
  }

  render() {
    return (
      <>
        <OnOrdersChanged run={this.store.load} />
        <DetailsView detailsData={rowsOf(this.store.record)} {...this.buttons} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  status: { fontSize: 15, lineHeight: 22, color: '#9B9B9B' },
  inUse: { color: '#67DF70' },
});
