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

export interface LoggedReply extends Omit<RequestLog, 'headers' | 'routeName'> {
  headers: Record<string, any>;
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

const setterOf = <Store, Key extends keyof Store>(store: Store, field: Key) =>
  action((value: Store[Key]) => {
    store[field] = value;
  });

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

  setIsSignLoading = setterOf(this, 'isSignLoading');
  setCallVisible = setterOf(this, 'callVisible');
  setIsSigned = setterOf(this, 'isSigned');
  setSipAccount = setterOf(this, 'sipAccount');
  setStuCallee = setterOf(this, 'stuCallee');
  setIdCallType = setterOf(this, 'idCallType');
  setCallboundInfo = setterOf(this, 'calhounInfo');
  setCodePushUpdate = setterOf(this, 'showCodePushDialog');
  setUnreadFriendApplyNum = setterOf(this, 'unreadFriendApplyNum');
  setUnreadMsgNum = setterOf(this, 'unreadMsgNum');
  setIsCalling = setterOf(this, 'isCalling');
  setCallRegistered = setterOf(this, 'isCallRegistered');
  setIsOpenCall = setterOf(this, 'isOpenCall');
  setIsShowGlobalPopWindow = setterOf(this, 'isShowGlobalPopWindow');
  setGlobalPopWindowContent = setterOf(this, 'globalPopWindowContent');

  /** Lets the user choose how to call. */
  @action.bound offerCall(party: CalledParty, callee: Callee) {
    this.idCallType = party;
    this.calhounInfo = callee;
    this.callVisible = true;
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

  @action.bound clearIsCalling() {
    this.isCalling = NO_CALL;
  }

  @action.bound showNativeAppUpdateDialog() {
    this.nativeAppUpdateDialog = true;
  }

  @action.bound setBaseUrl(value: string) {
    if (value) this.baseUrl = value;
  }
}

export const AppStore = new AppStoreClass();
