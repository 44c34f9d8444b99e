import { action, observable } from 'mobx';
import { newestOnly } from '../../../services/utils/newestOnly';
import { LazyRequest } from '../../../ui/loading/attempt';
import { type FoundStaff, StaffApi } from '../api';

/** Finds colleagues by their names. */
export class StaffSearchStore {
  /** Missing before a search, and after one that has failed. */
  @observable.ref accessor memberList: FoundStaff[] | undefined;
  @observable accessor hasFailed = false;
  private text = '';
  private readonly begin = newestOnly();

  onChange = (text: string) => {
    this.text = text;
  };

  getMember = (text = this.text) => {
    this.text = text;
    if (!text) return this.clear();
    const isNewest = this.begin();
    return LazyRequest(
      async () => {
        const found = await StaffApi.searchStaff(text);
        if (isNewest()) this.show(found, false);
      },
      '查询中',
      () => isNewest() && this.show(undefined, true),
    );
  };

  /** Somebody who was found may have been corrected since. */
  renew = () => void (this.memberList && this.getMember());

  onBlur = () => {
    if (!this.text) this.clear();
  };

  clear = () => {
    this.begin();
    this.text = '';
    this.show(undefined, false);
  };

  @action private show(members: FoundStaff[] | undefined, hasFailed: boolean) {
    this.memberList = members;
    this.hasFailed = hasFailed;
  }
}
