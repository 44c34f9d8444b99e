import { emitAppEvent } from '../../../services/notices/appEvents';
import { notice } from '../../../services/notices/notice';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { tryOrAlert } from '../../../ui/dialogs/tryOrAlert';
import { showSuccess } from '../../../ui/loading/loading';
import { TransferClass } from '../api/TransferClass';
import type { TransferClassStore } from './TransferClassStore';

const refresh = () => emitAppEvent('OrderRecordShouldRefresh');

/** Makes what "确认提交" runs: it checks the transfer, asks for a confirmation and sends it. */
export function transferSubmission(store: TransferClassStore, showRecords: () => void) {
  const once = { subject: `transfer ${store.source.orderSn || store.source.id}`, look: showRecords };

  const doSubmit = async () => {
    const outcome = await tryOrAlert('提交中...', () => TransferClass.postTransfer(store.reqParams), refresh, once);
    if (outcome === 'unanswered') emitAppEvent('OrderStatusChanged');
    if (outcome !== 'done') return;
    await showSuccess('转课提交成功');
    refresh();
  };

  return () => {
    const { fault, totalRefundCount } = store;
    if (fault) return notice.text(fault);
    if (store.misfit) return ModalAlert({ type: ModalType.onlyOne, content: store.misfit });
    ModalAlert({
      title: '确定转课吗？',
      content: `转出课时:${totalRefundCount}课时  确定后即刻生效`,
      onPress: () => void doSubmit(),
    });
  };
}
