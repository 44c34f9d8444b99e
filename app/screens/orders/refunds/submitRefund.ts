import { isAxiosError } from 'axios';
import { setStringAsync } from 'expo-clipboard';
import { screenInFront } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/appEvents';
import { oneAtATime } from '../../../services/oneAtATime';
import type { RefundDetail, RefundRequest } from '../../../services/orders/RefundRecord';
import type { Refusal } from '../../../services/refusal';
import { says } from '../../../services/says';
import { SentOnce } from '../../../services/SentOnce';
import { isOwnName } from '../../../services/userInfo';
import { fenToYuan } from '../../../services/utils/money';
import { showLoading, showSuccess } from '../../../ui/loading';
import { ModalAlert, ModalType } from '../../../ui/ModalAlert';
import type { RefundApplyStore } from './RefundApplyStore';

const say = (content: string, onPress?: () => void) => ModalAlert({ type: ModalType.onlyOne, content, confirmStr: '知道了', onPress });

function isOf({ periodCardList, refundProgressRecord }: RefundDetail, { periodCardList: asked }: RefundRequest) {
  const applicant = refundProgressRecord?.[0]?.operator;
  if (applicant && !isOwnName(applicant)) return false;
  return says(
    periodCardList,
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

  const doSubmit = oneAtATime(async () => {
    const screen = screenInFront();
    const removeToast = showLoading('提交退费中...');
    let refundId: string;
    try {
      refundId = await sending.send(store.reqParams, ({ id }) => show(screen, id));
    } catch (error) {
      // When there was no answer the client has said so. The page keeps everything, so that the user can try again.
      const refusal = isAxiosError<Refusal>(error) ? error.response?.data : undefined;
      if (refusal?.message) say(refusal.message, refresh);
      return;
    } finally {
      removeToast();
    }
    await showSuccess('退费申请提交成功');
    show(screen, refundId);
  });

  return () => {
    const { fault, totalRefundCount, refundMoneyAmount } = store;
    if (fault) return say(fault);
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
