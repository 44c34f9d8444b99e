import { says } from '../../../services/http/says';
import { SentOnce } from '../../../services/http/SentOnce';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { notice } from '../../../services/notices/notice';
import { isOwnName } from '../../../services/session/userInfo';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { tryOrAlert } from '../../../ui/dialogs/tryOrAlert';
import { showSuccess } from '../../../ui/loading/loading';
import { TransferClass } from '../api/TransferClass';
import type { TransferRequest } from '../api/TransferRecord';
import type { TransferClassStore } from './TransferClassStore';

const refresh = () => emitAppEvent('OrderRecordShouldRefresh');

/** Makes what "确认提交" runs: it checks the transfer, asks for a confirmation and sends it. */
export function transferSubmission(store: TransferClassStore) {
  const { type, recordsId } = store.source;
  const sending = new SentOnce({
    submit: ({ request }: { request: TransferRequest; into: string }) => TransferClass.postTransfer(request),
    list: () => TransferClass.getTransferList({ id: recordsId, type }),
    isSame: (made, { request, into }) =>
      isOwnName(made.userName) &&
      says(made, { type: 'rollOut', rollInPeriodCardName: into, rollInPeriod: request.rollInPeriodCard.period }),
  });

  const doSubmit = async () => {
    const submit = () => sending.send({ request: store.reqParams, into: store.selectPeriodInfo!.name }, refresh);
    if ((await tryOrAlert('提交中...', submit, refresh)) !== 'done') return;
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
