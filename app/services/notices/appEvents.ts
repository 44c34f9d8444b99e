import { DeviceEventEmitter } from 'react-native';

/** The events between screens with their arguments. Modules add their own with `declare module`. */
export interface AppEvents {
  AddOrderScreenRefresh: [];
  AuditListScreenNeedChange: [];
  /** The user has tapped a notice. */
  InActiveNotification: [notice: object];
  InfoPubRefresh: [];
  InfoPubTransferred: [];
  MaintainRecordShouldRefresh: [];
  MyStuScoreListRefresh: [];
  MyVisitScreenRefresh: [];
  OrderRecordShouldRefresh: [];
  OrderRefundRecordShouldRefresh: [];
  /** An order was cancelled or turns out to have another status than its list says, or hours may have left it: the reply got lost. */
  OrderStatusChanged: [];
  ParentApntDeleted: [];
  ParentStuListRefresh: [];
  ParentVisitNoti: [];
  PeriodRefundRecordShouldRefresh: [];
  /** The school sells something at another price, or no more. */
  ProductsChanged: [];
  /** A call has begun or ended. */
  ReRenderParentListScreen: [];
  RefreshParent: [];
  RefreshScheduleData: [];
  ScoreListShouldRefresh: [];
  /** Somebody calls the user's seat. */
  SeatIsCalled: [];
  /** The user logs out, or the login has expired. */
  SessionEnded: [];
  StuLibAllotScreenRefresh: [];
  StuLibUnAllotScreenRefresh: [];
  /** As it is now. */
  TaskLoaded: [task: { id: string }];
  VisitManage: [tab: number];
  VkDynamicFormValueChanged: [{ values: Record<string, any> }];
  refreshMyCustomerCallRecord: [];
  refreshMyCustomerConsultationRecord: [];
  refreshMyCustomerTrackRecord: [];
  refreshMyStudentVisit: [];
  refreshStuInfo: [];
}

export const emitAppEvent = <Name extends keyof AppEvents>(name: Name, ...said: AppEvents[Name]) => DeviceEventEmitter.emit(name, ...said);

/** Returns a function that removes the listener. */
export function onAppEvent<Name extends keyof AppEvents>(name: Name, listener: (...said: AppEvents[Name]) => unknown) {
  const subscription = DeviceEventEmitter.addListener(name, (...said) => void listener(...(said as AppEvents[Name])));
  return () => subscription.remove();
}
