import { action, computed } from 'mobx';
import { InfoLibApi, type StaffUser } from '../../../../services/parents/InfoLibApi';
import { type FoundStaff, type ListedStaff, type StaffListParams, StaffListStore } from './StaffListStore';

interface ChosenContact {
  userId: string;
  name: string;
  selected: boolean;
}

export interface ContactSelectParams extends StaffListParams {
  /** Chosen at the start. */
  selectedContacts?: { userId: string }[];
  /** People who were chosen elsewhere. They are shown and counted, cannot be dropped, and are not in the result. */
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

  /** The people on the screen, and those of the departments there. During a search these are only the people found. */
  @computed private get shown(): StaffUser[] {
    return this.searchBarFocus ? this.searchResultList : this.staff;
  }

  @computed get isAllSelect() {
    return this.shown.length > 0 && this.shown.every(({ userId }) => this.isLocked(userId) || this.isSelected(userId));
  }

  /** People whom the search hides stay chosen. */
  @action.bound allSelect() {
    const isChosen = !this.isAllSelect;
    for (const { userId } of this.shown)
      if (!isChosen) this.selected.delete(userId);
      else if (!this.isLocked(userId)) this.selected.add(userId);
  }

  chooseFound({ userId }: FoundStaff) {
    this.changeSelected(userId);
    this.endSearch();
  }

  protected answer(chosen: ListedStaff[]) {
    this.params.callBack?.(chosen.length ? chosen.map(({ userId, name }) => ({ userId, name, selected: true })) : undefined);
  }
}
