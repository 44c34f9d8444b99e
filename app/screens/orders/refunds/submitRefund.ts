import { setStringAsync } from 'expo-clipboard';
import { screenInFront } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { fenToYuan } from '../../../services/utils/money';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { alertText, tryOrAlert } from '../../../ui/dialogs/tryOrAlert';
import { showSuccess } from '../../../ui/loading/loading';
import type { RefundApplyStore } from './RefundApplyStore';

/** Makes what "确认提交" runs: it checks the refund, asks for a confirmation and sends it. */
export function refundSubmission(store: RefundApplyStore, showRecords: () => void) {
  const { kind, subject } = store;
  const once = { subject: `refund ${subject.orderSn || subject.id}`, look: showRecords };
  const refresh = () => emitAppEvent(kind.event as 'OrderRefundRecordShouldRefresh');

  const doSubmit = async () => {
    const screen = screenInFront();
    let refundId = '';
    const submit = async () => (refundId = (await kind.submit(store.reqParams)).refundApproveId);
    const outcome = await tryOrAlert('提交退费中...', submit, refresh, once);
    if (outcome === 'unanswered') emitAppEvent('OrderStatusChanged');
    if (outcome !== 'done') return;
    await showSuccess('退费申请提交成功');
    refresh();
    screen.navigate(kind.detailRoute, { refundId });
  };

  return () => {
    const { fault, totalRefundCount, refundMoneyAmount } = store;
    if (fault) return alertText(fault);
    const hours = `退费课时:${totalRefundCount}课时  退费金额:${fenToYuan(refundMoneyAmount)}元  `;
    const content = `${hours}${kind.isOfCard ? '' : '\n'}申请退费的课时将进入锁定状态`;
    ModalAlert({
      title: '确定退费吗？',
      content,
      // Hours and amount fit on one line.
      contentStyle: { fontSize: 13 },
      onPress: () => void doSubmit(),
      cancelOnPress: kind.isOfCard ? () => void setStringAsync(content).catch(() => {}) : undefined,
    });
  };
}
