import { action, computed, observable } from 'mobx';
import { notice } from '../../../services/notices/notice';
import { endOfDay } from '../../../services/utils/days';
import { LazyRequest } from '../../../ui/loading/attempt';
import { MyRewardApi, type OrgRecord } from './api';
import { rangeOf, TimeType } from './TimeType';

export interface IncomeFilterParams {
  orgIds?: string[];
  timeType?: TimeType;
  startTime?: string;
  endTime?: string;
  callBack: (orgIds: string[], startTime: string, endTime: string, timeType: TimeType) => void;
}

const ALL: OrgRecord = { orgId: '', orgName: '全部' };

const times = [
  { title: '本月', value: TimeType.MONTH },
  { title: '本周', value: TimeType.WEEK },
  { title: '今日', value: TimeType.DAY },
  { title: '起止时间', value: TimeType.DYNAMICTIME },
];

export class IncomeFilterStore {
  /** Missing until it is loaded. */
  @observable.ref accessor orgData: OrgRecord[] | undefined;
  /** Without any it is all of them. */
  @observable.ref accessor selectOrgIds: string[];
  @observable accessor selectTimeType: TimeType;
  @observable accessor startTime: string;
  @observable accessor endTime: string;
  private readonly callBack;

  constructor({ orgIds = [], timeType = TimeType.MONTH, startTime = '', endTime = '', callBack }: IncomeFilterParams) {
    this.selectOrgIds = orgIds;
    this.selectTimeType = timeType;
    this.startTime = startTime;
    this.endTime = endTime;
    this.callBack = callBack;
  }

  @computed get orgFormattedList() {
    const chosen = this.selectOrgIds.length ? this.selectOrgIds : [ALL.orgId];
    return (this.orgData ?? []).map((org) => ({ ...org, checked: chosen.includes(org.orgId) }));
  }

  @computed get timeTypeFormattedArray() {
    return times.map((time) => ({ ...time, checked: time.value === this.selectTimeType }));
  }

  loadOrganisations = () =>
    LazyRequest(async () => {
      const records = await MyRewardApi.getOrgRecords();
      this.setOrgData(records.length ? [ALL, ...records] : []);
    });

  @action.bound addOrg(orgId: string) {
    this.selectOrgIds = orgId === ALL.orgId ? [] : [...this.selectOrgIds, orgId];
  }

  @action.bound removeOrg(orgId: string) {
    this.selectOrgIds = this.selectOrgIds.filter((id) => id !== orgId);
  }

  @action.bound setTimeType(timeType: TimeType) {
    this.selectTimeType = timeType;
    Object.assign(this, rangeOf(timeType));
  }

  @action.bound setStartDate(date: Date) {
    this.startTime = date.toISOString();
  }

  @action.bound setEndDate(date: Date) {
    this.endTime = date.toISOString();
  }

  @action.bound reset() {
    this.selectOrgIds = [];
    this.setTimeType(TimeType.MONTH);
  }

  confirm = () => {
    const { selectOrgIds, startTime, endTime, selectTimeType } = this;
    const isPicked = selectTimeType === TimeType.DYNAMICTIME;
    const fault = !startTime || !endTime ? '请输入时间' : startTime > endTime && '开始时间必须小于结束时间';
    if (isPicked && fault) {
      notice.text(fault);
      return false;
    }
    // The last day belongs to the range.
    this.callBack(selectOrgIds, startTime, isPicked ? endOfDay(endTime)! : endTime, selectTimeType);
    return true;
  };

  @action private setOrgData(records: OrgRecord[]) {
    this.orgData = records;
  }
}
