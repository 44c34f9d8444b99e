import { action } from 'mobx';
import { navigate } from '../../../../navigation/NavigationService';
import type { StaffUser } from '../../../../services/parents/InfoLibApi';
import { type GivenPerson, type ListedStaff, type StaffListParams, StaffListStore } from './StaffListStore';

const SEPARATOR = '、';

export interface ContactSelectorParams extends StaffListParams {
  limitNum: number;
  title: string;
  navigationTitle?: string;
  /** Chosen at the start. Whoever is not listed stays chosen, under the name given here. */
  users?: GivenPerson[];
  /** The user ids of a form row: one id, or a list if several people can be chosen. */
  isFormGoPage?: boolean;
  value?: string | string[];
  /** The names that belong to `value`, joined. */
  showStr?: string;
  /** Gets nothing when nobody is chosen. */
  callback?(result?: StaffUser[] | string[] | string, names?: string): void;
}

export class ContactSelectorStore extends StaffListStore<ContactSelectorParams> {
  protected readonly keepsUnlisted = true;

  protected given(): GivenPerson[] {
    const { users = [], isFormGoPage, value = [], showStr = '' } = this.params;
    const names = showStr.split(SEPARATOR);
    const ofForm = isFormGoPage ? [value].flat().map((userId, index) => ({ userId, name: names[index] })) : [];
    return [...users, ...ofForm];
  }

  @action.bound removeSelected(userIds: string[]) {
    for (const userId of userIds) this.selected.delete(userId);
  }

  review = () => {
    if (this.selectedArr.length) navigate('ContactSelectedScreen', { data: this.selectedArr, callback: this.removeSelected });
  };

  protected answer(chosen: ListedStaff[]) {
    const { isFormGoPage, limitNum, callback } = this.params;
    if (!chosen.length) return callback?.();
    const ids = chosen.map(({ userId }) => userId);
    const formValue = limitNum === 1 ? ids[0] : ids;
    callback?.(isFormGoPage ? formValue : chosen, chosen.map(({ name }) => name).join(SEPARATOR));
  }
}
