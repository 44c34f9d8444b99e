import { action, computed } from 'mobx';
import { InfoLibApi } from '../../../../services/parents/InfoLibApi';
import { StaffListStore, type FoundStaff, type ListedStaff, type StaffListParams } from './StaffListStore';

export interface ChosenContact {
  userId: string;
  name: string;
  selected: boolean;
}

export interface ContactSelectParams extends StaffListParams {
  /** Chosen at the start. */
  selectedContacts?: { userId: string }[];
  /** Chosen elsewhere: they are shown and counted, stay chosen, and are not handed back. */
  originCopyContacts?: { userId: string }[];
  /** Gets nothing when nobody is chosen. */
  callBack?: (chosen?: ChosenContact[]) => void;
}

/** Colleagues of the whole institution. */
export class ContactSelectStore extends StaffListStore<ContactSelectParams> {
  protected everybody = InfoLibApi.companyUserList;
  protected readonly emptyFindsAll = true;
  private readonly locked = new Set(this.params.originCopyContacts?.map(({ userId }) => userId));

  constructor(params: ContactSelectParams) {
    super({ ...params, description: '是否已确定联系人' });
  }

  protected given() {
    return (this.params.selectedContacts ?? []).filter(({ userId }) => !this.isLocked(userId));
  }

  isLocked = (userId: string) => this.locked.has(userId);

  get count() {
    return this.selectedArr.length + this.locked.size;
  }

  /** A second tap takes the choice back. */
  protected afterTap(userId: string) {
    return this.isSelected(userId) ? [] : [userId];
  }

  @computed private get choosable() {
    return this.staff.filter(({ userId }) => !this.isLocked(userId));
  }

  @computed get isAllSelect() {
    return this.staff.length > 0 && this.selectedArr.length === this.choosable.length;
  }

  @action.bound allSelect() {
    this.selected.replace(this.isAllSelect ? [] : this.choosable.map(({ userId }) => userId));
  }

  chooseFound({ userId }: FoundStaff) {
    this.changeSelected(userId);
    this.endSearch();
  }

  protected answer(chosen: ListedStaff[]) {
    this.params.callBack?.(chosen.length ? chosen.map(({ userId, name }) => ({ userId, name, selected: true })) : undefined);
  }
}
