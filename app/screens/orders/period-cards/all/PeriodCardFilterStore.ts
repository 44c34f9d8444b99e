import { action, observable } from 'mobx';
import { AddressBookApi } from '../../../../services/contacts/AddressBookApi';
import { myDuty } from '../../../../services/students/gradesAndRights';
import { FilterStore } from '../../../../ui/filter/FilterStore';
import { LazyRequest } from '../../../../ui/loading/attempt';
import type { PeriodCardFilterValues } from './PeriodCardListStore';

export interface PeriodCardFilterParams extends PeriodCardFilterValues {
  /** 1 of cards in use, 2 of closed ones. */
  type: 1 | 2;
  callBack: (filter: PeriodCardFilterValues) => void;
}

export class PeriodCardFilterStore extends FilterStore<PeriodCardFilterValues> {
  readonly myDutySelect = myDuty.map((duty) => ({ ...duty }));
  @observable.ref accessor subjects: { id: string; name: string }[] = [];

  constructor({ type: _, callBack, ...filter }: PeriodCardFilterParams) {
    super(filter, callBack, { duties: [], subjects: [] });
  }

  fetchTags = () =>
    LazyRequest(async () => {
      const subjects = await AddressBookApi.getParentConst('subject');
      this.setSubjects(subjects.map(({ label }) => ({ id: label, name: label })));
    }, '加载中...');

  @action private setSubjects(subjects: { id: string; name: string }[]) {
    this.subjects = subjects;
  }
}
