import { action, observable } from 'mobx';
import { GradeApi, myDuty } from '../../../services/students/gradesAndRights';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { LazyRequest } from '../../../ui/loading/attempt';
import type { OrderFilter } from './MyOrderListStore';

export interface MyOrderFilterParams extends OrderFilter {
  callBack: (startDate?: Date, endDate?: Date, selectedGrades?: string[], duties?: number[]) => void;
}

/** The platform filters orders by the grade's label, not by its id as it does with students. */
export class MyOrderFilterStore extends FilterStore<OrderFilter> {
  readonly myDutySelect = myDuty.map((duty) => ({ ...duty }));
  @observable.ref accessor gradeData: { id: string; name: string }[] = [];

  constructor({ callBack, startDate, endDate, selectedGrades = [], duties = [] }: MyOrderFilterParams) {
    super(
      { startDate, endDate, selectedGrades, duties },
      (chosen) => callBack(chosen.startDate, chosen.endDate, chosen.selectedGrades, chosen.duties),
      { selectedGrades: [], duties: [] },
    );
  }

  fetchData = () =>
    LazyRequest(async () => {
      const grades = await GradeApi.getGradeList();
      this.setGradeData(grades.map(({ label }) => ({ id: label, name: label })));
    }, '数据加载中...');

  @action private setGradeData(grades: { id: string; name: string }[]) {
    this.gradeData = grades;
  }
}
