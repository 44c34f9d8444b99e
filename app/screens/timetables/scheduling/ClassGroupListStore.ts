import { action, observable } from 'mobx';
import { ListStore } from '../../../ui/paging';
import { onlyChosen } from '../../../ui/paging/ListStore';
import { type ClassGroupFilter, type ClassGroupRecord, type ClassGroupRequest, type GroupOrder, TimetableScheduleApi } from './api';

export const groupOrders: { label: string; value: GroupOrder }[] = [
  { label: '分配时间从远到近', value: 'allocTimeASC' },
  { label: '分配时间从近到远', value: 'allocTimeDESC' },
  { label: '剩余可排课时从少到多', value: 'residueSchedulePeriodASC' },
  { label: '剩余可排课时从多到少', value: 'residueSchedulePeriodDESC' },
];

export class ClassGroupListStore extends ListStore<ClassGroupRecord, ClassGroupFilter> {
  @observable accessor orders: GroupOrder = 'allocTimeDESC';
  @observable accessor showDropMenuFlag = false;
  protected readonly fetch = TimetableScheduleApi.getScheduleList;
  protected readonly toast = '加载中';

  get orderIndex() {
    return groupOrders.findIndex(({ value }) => value === this.orders);
  }

  /** The text is looked for in the names of groups, students and teachers. */
  protected request(): ClassGroupRequest {
    const text = this.searchString;
    return { orders: this.orders, studentGroupName: text, studentName: text, teacherName: text, ...onlyChosen(this.params) };
  }

  @action.bound setShowDropMenuFlag(visible: boolean) {
    this.showDropMenuFlag = visible;
  }

  toggleMenu = () => this.setShowDropMenuFlag(!this.showDropMenuFlag);

  closeMenu = () => this.setShowDropMenuFlag(false);

  @action.bound setOrder(index: number) {
    this.orders = groupOrders[index].value;
    void this.reload();
  }
}
