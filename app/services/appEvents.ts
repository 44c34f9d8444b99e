import { DeviceEventEmitter } from 'react-native';

/** What screens tell each other, and what they say with it. A module adds events with types of its own by `declare module`. */
export interface AppEvents {
  AddOrderScreenRefresh: [];
  AuditListScreenNeedChange: [];
  /** Others have decided on an approval, or withdrawn it, while its page was open. */
  AuditRecordOutdated: [procId?: string];
  InfoPubRefresh: [];
  MaintainRecordShouldRefresh: [];
  MyStuScoreListRefresh: [];
  MyVisitScreenRefresh: [];
  OrderRecordShouldRefresh: [];
  OrderRefundRecordShouldRefresh: [];
  ParentApntDeleted: [];
  ParentStuListRefresh: [];
  ParentVisitNoti: [];
  PeriodRefundRecordShouldRefresh: [];
  ReRenderParentListScreen: [];
  RefreshParent: [];
  RefreshScheduleData: [];
  ScoreListShouldRefresh: [];
  StuLibAllotScreenRefresh: [];
  StuLibUnAllotScreenRefresh: [];
  VisitManage: [tab: number];
  VkDynamicFormValueChanged: [{ values: Record<string, any> }];
  currentAttendanceId: [orgId: string];
  refreshCallRecordList: [query: { startTime?: string; endTime?: string; orgId?: string }];
  refreshCircleProgress: [share: number];
  refreshMyCustomerCallRecord: [];
  refreshMyCustomerConsultationRecord: [];
  refreshMyCustomerTrackRecord: [];
  refreshMyStudentVisit: [];
  refreshStuInfo: [];
}

export const emitAppEvent = <Name extends keyof AppEvents>(name: Name, ...said: AppEvents[Name]) => DeviceEventEmitter.emit(name, ...said);

/** Returns what ends the listening. */
export function onAppEvent<Name extends keyof AppEvents>(name: Name, listener: (...said: AppEvents[Name]) => unknown) {
  const subscription = DeviceEventEmitter.addListener(name, (...said) => void listener(...(said as AppEvents[Name])));
  return () => subscription.remove();
}
