import { InfoLibApi } from '../../../../services/parents/InfoLibApi';
import { type ContactSelectParams, ContactSelectStore } from './ContactSelectStore';
import type { FoundStaff } from './StaffListStore';

export interface EntryOrResignationContactParams extends ContactSelectParams {
  /** 0 lists those who have not begun to work, anything else those who are at work. */
  status?: number;
}

/** Chooses people who enter the current organisation, or who leave it. */
export class EntryOrResignationContactStore extends ContactSelectStore {
  protected everybody = InfoLibApi.userList;

  constructor(private readonly own: EntryOrResignationContactParams) {
    super(own);
  }

  protected async fetchStaff() {
    const wanted = this.own.status === 0 ? 0 : 1;
    return (await super.fetchStaff()).map((group) => {
      const users = (group.users ?? []).filter(({ status }) => status === wanted);
      return { ...group, users, count: users.length };
    });
  }

  /** A tap on a person found confirms the choice, because only one is needed. */
  chooseFound(found: FoundStaff) {
    this.finish(() => this.params.callBack?.([{ ...found, selected: true }]));
  }
}
