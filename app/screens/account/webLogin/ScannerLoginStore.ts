import { action, observable } from 'mobx';
import { goBack, navigate, screenInFront } from '../../../navigation/NavigationService';
import { socket } from '../../../services/http/Socket';
import { notice } from '../../../services/notices/notice';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { showLoadingLate } from '../../../ui/loading/loading';
import { type LoginInfo, UserApi } from '../api';
import type { ConfirmationReply, ConfirmationRequest } from './messages';

const EVENT = 'QRCODE_LOGIN_CONFIRM';
const CODE_LIFETIME = 120_000;
const PATIENCE = 20_000;

export class ScannerLoginStore {
  /** True if the code has expired. */
  @observable accessor failMode = false;
  private removeToast?: () => void;
  private timer?: ReturnType<typeof setTimeout>;
  private qrCodeTimeout?: ReturnType<typeof setTimeout>;
  private isOpen = true;
  private screen = screenInFront();

  constructor(private readonly uid = '') {}

  async init() {
    this.qrCodeTimeout = setTimeout(this.fail, CODE_LIFETIME);
    const login = await StorageHelper.get<LoginInfo>('loginInfo');
    if (!this.isOpen) return;
    try {
      const query = { type: 'confirmLogin', token: login!.token };
      await socket.init({ ...UserApi.getScannerSocketInfo(), query, timeout: PATIENCE });
    } catch (error) {
      notice.text(String(error).includes('timeout') ? '连接超时' : '连接出错', 2);
      return this.screen.goBack();
    }
    socket.addEventListen(EVENT, this.onMessage);
    this.send();
  }

  close() {
    this.isOpen = false;
    socket.remove();
    this.stopWaiting();
    clearTimeout(this.qrCodeTimeout);
  }

  @action.bound setFailMode(value: boolean) {
    this.failMode = value;
  }

  private fail = () => {
    this.stopWaiting();
    this.setFailMode(true);
  };

  private stopWaiting() {
    clearTimeout(this.timer);
    this.removeToast?.();
    this.removeToast = undefined;
  }

  private send(isLogin?: boolean) {
    const request: ConfirmationRequest = { isLogin, uid: this.uid, userId: userInfo!.userId };
    socket.emit(EVENT, request);
  }

  onMessage = ({ invalid, loginSucceed }: ConfirmationReply) => {
    this.stopWaiting();
    if (invalid) return this.setFailMode(true);
    if (loginSucceed === undefined) return;
    notice.text(loginSucceed ? '登录成功' : '登录失败', 1);
    if (loginSucceed) this.screen.endAt('ChatHomeScreen');
    else this.screen.goBack();
  };

  login = () => {
    this.stopWaiting();
    this.removeToast = showLoadingLate('请求中...');
    this.timer = setTimeout(this.fail, PATIENCE);
    this.send(true);
  };

  cancelLogin = () => {
    this.send(false);
    navigate('ChatHomeScreen');
  };

  reScan = () => goBack();
}
