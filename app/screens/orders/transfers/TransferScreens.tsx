import { BaseScreen } from '../../../navigation/BaseScreen';
import { TransferKind } from '../api/TransferRecord';
import { StudentTabs } from '../shared/StudentTabs';
import type { TransferSource } from './TransferClassStore';
import { TransferClassView } from './TransferClassView';
import { TransferRecordView } from './TransferRecordView';

const TransferPage = ({ source }: { source: TransferSource }) => {
  const { type, recordsId: id, student } = source;
  return (
    <StudentTabs
      student={student}
      event="OrderRecordShouldRefresh"
      isOfCard={type === TransferKind.stock}
      renderForm={(showRecords) => <TransferClassView tabLabel="转课申请" source={source} showRecords={showRecords} />}
      records={<TransferRecordView tabLabel="转课记录" query={{ id, type }} />}
    />
  );
};

interface OrderTransferParams {
  orderId: string;
  orderSn?: string;
  basicInfo: TransferSource['student'];
}

/** Transfers hours out of an order. */
export class OrderTransferClassScreen extends BaseScreen<OrderTransferParams> {
  source: TransferSource = {
    type: TransferKind.order,
    id: this.params.orderId,
    orderSn: this.params.orderSn,
    recordsId: this.params.orderId,
    student: this.params.basicInfo,
  };

  render() {
    return <TransferPage source={this.source} />;
  }
}

interface PeriodTransferParams {
  /** The id of the stock-hours record. `periodLibraryId` is the period card that holds it. */
  periodId: string;
  orderSn?: string;
  periodLibraryId: string;
  stuInfo: TransferSource['student'];
}

/** Transfers hours out of one stock-hours record. */
export class PeriodTransferClassScreen extends BaseScreen<PeriodTransferParams> {
  source: TransferSource = {
    type: TransferKind.stock,
    id: this.params.periodId,
    orderSn: this.params.orderSn,
    recordsId: this.params.periodLibraryId,
    student: this.params.stuInfo,
  };

  render() {
    return <TransferPage source={this.source} />;
  }
}
