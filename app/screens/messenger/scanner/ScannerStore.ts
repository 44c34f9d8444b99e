import { setStringAsync } from 'expo-clipboard';
import { action, observable } from 'mobx';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { takePhoto } from '../../../native/photos';
import { readCode } from '../../../native/readCode';
import { navigate, screenInFront } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notices/notice';
import { QrCodeType, readQrCode } from '../../../services/utils/qrPayload';
import { openConversation } from '../../../stores/openChat';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { LazyRequest } from '../../../ui/loading/attempt';
import { picked } from '../../../ui/pictures/picked';

export class ScannerStore {
  @observable accessor isShowScannerLine = true;

  qrcodeReceived = async ({ data }: { data: string }) => {
    try {
      if (!(await this.act(data))) await this.showText(data);
    } catch {
      await this.showText(data);
    }
  };

  /** A code that somebody sent as a picture. */
  choosePicture = async () => {
    const picture = await picked(() => takePhoto('gallery'));
    if (!picture) return;
    const removeLoading = notice.loading();
    const data = await readCode(picture.uri).catch(() => undefined);
    removeLoading();
    if (data) await this.qrcodeReceived({ data });
    else notice.text('未发现二维码');
  };

  /** Returns false if the app doesn't know the code. */
  private async act(text: string) {
    const { velkuQrCodeType, payload } = readQrCode(text) ?? {};
    switch (velkuQrCodeType) {
      case QrCodeType.CUSTOM_FORM:
        navigate('PreviewFormDetailScreen', { formId: payload.formId, QRcode: payload.QRcode });
        return true;
      case QrCodeType.JOIN_GROUP:
        await LazyRequest(() => this.openGroup(payload.conversationId), '加载中');
        return true;
      case QrCodeType.ADD_FRIEND:
        navigate('MyQRCodeResultScreen', { payload });
        return true;
      case QrCodeType.SCANNER_LOGIN:
        navigate('ScannerLoginScreen', { uid: payload });
        return true;
      default:
        return false;
    }
  }

  /** Fetches the group, because joining may need an approval by now that the code doesn't know of. */
  private async openGroup(conversationId: string) {
    const screen = screenInFront();
    const group = await ConversationUtils.getScannedGroup(conversationId);
    if (!group || !screen.isInFront()) return;
    if (group.members.includes(userInfo!.userId)) return openConversation(group);
    navigate(group.needVerify ? 'QRCodeJoinVerifyONScreen' : 'QRCodeJoinVerifyOFFScreen', { conversationId });
  }

  @action private setShowScannerLine(value: boolean) {
    this.isShowScannerLine = value;
  }

  /** Both buttons close the scanner. After the back key it continues. */
  private async showText(text: string) {
    const screen = screenInFront();
    this.setShowScannerLine(false);
    await new Promise<void>((resolve) =>
      ModalAlert({
        title: '检测到以下文本',
        content: text,
        cancelOnPress: () => resolve(screen.goBack()),
        onBackKey: resolve,
        confirmStr: '复制',
        onPress: () => void setStringAsync(text).then(screen.goBack).then(resolve),
      }),
    );
    this.setShowScannerLine(true);
  }
}
