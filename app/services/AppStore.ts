import { action, observable } from 'mobx';
import type { LocalCallResult } from './calls/PhoneCallRecord';
import { isTestBuild } from './isTestBuild';
import { setCurrentScreen } from './reports/exceptionHandler';
import type { OrganisationHeaders } from './session/TenantEnv';
import { plainAddress, plainCopy, plainText } from './utils/plainCopy';

export interface CurrentRoute {
  screenName: string;
  routeInfo?: { key?: string; routeName?: string; params?: object };
}

export interface RequestLog {
  config: { method?: string; params?: unknown; data?: unknown; url?: string };
  headers: { date?: string };
  routeName?: string;
  status: number;
  data: unknown;
}

export interface LoggedReply {
  config: { method?: string; params?: unknown; data?: unknown; url?: string };
  headers: Record<string, any>;
  status: number;
  data: unknown;
}

/** The kind of person being called. It decides how they can be called and which records are kept. */
export enum CalledParty {
  parent = 1,
  student,
  /** A parent in a list of visits. */
  visitor,
  colleague,
}

/** The person being called. `key` is empty while there is no call. */
export interface CallRecord {
  key: string;
  name: string;
  familyId?: string;
  studentId?: string;
}

/** The person that the dial-way sheet offers to call. */
export interface Callee {
  phone: string;
  id: string;
  name: string;
  /** Redraw the parent lists when an outbound call starts. */
  needUpdate?: boolean;
  callingOptions: (phone: string) => CallRecord;
  /** Stores the record of a call made with the phone's own dialler, instead of the usual function. */
  cb?: (id: string, call: LocalCallResult, headers: OrganisationHeaders) => unknown;
  cbId?: string;
}

export interface PopWindowContent {
  laterContent: string;
  messageId: string;
  conversationId: string;
}

const MAX_LOGS = 50;
const NO_CALL: CallRecord = { key: '', name: '' };

/** Process-wide state that belongs to no screen. */
class AppStoreClass {
  @observable accessor callVisible = false;
  @observable.ref accessor currentRoute: CurrentRoute | undefined;
  @observable.shallow accessor requestLogs: RequestLog[] = [];
  @observable accessor showCodePushDialog = false;
  @observable.ref accessor isCalling: CallRecord = NO_CALL;
  @observable accessor isCallRegistered = false;
  @observable accessor sipAccount = '';
  @observable accessor isSigned = false;
  @observable accessor idCallType = CalledParty.visitor;
  @observable accessor stuCallee = '';
  @observable.ref accessor calhounInfo: Callee = {
    phone: '',
    id: '',
    name: '',
    needUpdate: true,
    callingOptions: () => ({ key: '', name: '', familyId: '' }),
  };
  /** Who was called last. The user may have touched somebody else's number since. */
  calledId = '';
  @observable accessor isOpenCall = false;
  @observable accessor unreadFriendApplyNum = 0;
  @observable accessor unreadMsgNum = 0;
  @observable accessor isShowGlobalPopWindow = false;
  @observable.ref accessor globalPopWindowContent: PopWindowContent = { laterContent: '', messageId: '', conversationId: '' };
  @observable accessor nativeAppUpdateDialog = false;
  @observable accessor isSignLoading = false;
  /** API base address of the latest request. */
  @observable accessor baseUrl = '';

  @action.bound setIsSignLoading(value: boolean) {
    this.isSignLoading = value;
  }

  @action.bound setCallVisible(value: boolean) {
    this.callVisible = value;
  }

  @action.bound setIsSigned(value: boolean) {
    this.isSigned = value;
  }

  @action.bound setSipAccount(value: string) {
    this.sipAccount = value;
  }

  @action.bound setStuCallee(value: string) {
    this.stuCallee = value;
  }

  @action.bound setIdCallType(value: CalledParty) {
    this.idCallType = value;
  }

  @action.bound setCallboundInfo(value: Callee) {
    this.calhounInfo = value;
  }

  /** Lets the user choose how to call. */
  @action.bound offerCall(party: CalledParty, callee: Callee) {
    this.idCallType = party;
    this.calhounInfo = callee;
    this.callVisible = true;
  }

  @action.bound setCodePushUpdate(value: boolean) {
    this.showCodePushDialog = value;
  }

  @action.bound setUnreadFriendApplyNum(value: number) {
    this.unreadFriendApplyNum = value;
  }

  @action.bound setUnreadMsgNum(value: number) {
    this.unreadMsgNum = value;
  }

  @action.bound setCurrentRoute({ screenName, routeInfo }: CurrentRoute) {
    const { routeName, ...rest } = routeInfo ?? {};
    const route: CurrentRoute = routeInfo ? { screenName, routeInfo: plainCopy(rest) } : { screenName };
    console.info('[currentRoute]', isTestBuild() ? route : screenName);
    if (android) setCurrentScreen(screenName, route.routeInfo);
    this.currentRoute = route;
  }

  @action.bound setRequestLogs({ config, headers, status, data }: LoggedReply) {
    this.requestLogs.splice(MAX_LOGS - 1);
    this.requestLogs.unshift({
      config: {
        method: config.method,
        params: plainCopy(config.params),
        data: plainText(config.data),
        url: config.url && plainAddress(config.url),
      },
      headers: { date: headers.date },
      routeName: this.currentRoute?.screenName,
      status,
      data: plainCopy(data),
    });
  }

  @action.bound setIsCalling(value: CallRecord) {
    this.isCalling = value;
  }

  @action.bound clearIsCalling() {
    this.isCalling = NO_CALL;
  }

  @action.bound setCallRegistered(value: boolean) {
    this.isCallRegistered = value;
  }

  @action.bound setIsOpenCall(value: boolean) {
    this.isOpenCall = value;
  }

  @action.bound setIsShowGlobalPopWindow(value: boolean) {
    this.isShowGlobalPopWindow = value;
  }

  @action.bound setGlobalPopWindowContent(value: PopWindowContent) {
    this.globalPopWindowContent = value;
  }

  @action.bound showNativeAppUpdateDialog() {
    this.nativeAppUpdateDialog = true;
  }

  @action.bound setBaseUrl(value: string) {
    if (value) this.baseUrl = value;
  }
}

export const AppStore = new AppStoreClass();
