import { setStringAsync } from 'expo-clipboard';
import { screenInFront } from '../../../navigation/NavigationService';
import { says } from '../../../services/http/says';
import { SentOnce } from '../../../services/http/SentOnce';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { isOwnName } from '../../../services/session/userInfo';
import { fenToYuan } from '../../../services/utils/money';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { alertText, tryOrAlert } from '../../../ui/dialogs/tryOrAlert';
import { showSuccess } from '../../../ui/loading/loading';
import type { RefundDetail, RefundRequest } from '../api/RefundRecord';
import type { RefundApplyStore } from './RefundApplyStore';

function isOf({ periodCardList, refundProgressRecord }: RefundDetail, { periodCardList: asked }: RefundRequest) {
  const applicant = refundProgressRecord?.[0]?.operator;
  if (applicant && !isOwnName(applicant)) return false;
  return says(
    periodCardList ?? [],
    asked.map(({ periodCardNo: sn, period }) => ({ sn, period })),
  );
}

/** Makes what "确认提交" runs: it checks the refund, asks for a confirmation and sends it. */
export function refundSubmission(store: RefundApplyStore) {
  const { kind, subject } = store;
  const sending = new SentOnce({
    submit: async (request: RefundRequest) => (await kind.submit(request)).refundApproveId,
    list: () => kind.getRecords(subject.id),
    isSame: async ({ id }, request) => isOf(await kind.getDetail(id), request),
    restore: ([{ id }]) => id,
  });
  const refresh = () => emitAppEvent(kind.event as 'OrderRefundRecordShouldRefresh');

  const show = (screen: ReturnType<typeof screenInFront>, refundId: string) => {
    refresh();
    screen.navigate(kind.detailRoute, { refundId });
  };

  const doSubmit = async () => {
    const screen = screenInFront();
    let refundId = '';
    const submit = async () => (refundId = await sending.send(store.reqParams, ({ id }) => show(screen, id)));
    if ((await tryOrAlert('提交退费中...', submit, refresh)) !== 'done') return;
    await showSuccess('退费申请提交成功');
    show(screen, refundId);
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
