import { action, observable } from 'mobx';
import { GradeApi, type GradeOption } from '../../services/students/gradesAndRights';
import { attempt } from '../../ui/attempt';

/** The grades that a student's form offers. They load while it opens. */
export class GradeOptions {
  @observable.ref accessor list: GradeOption[] = [];

  constructor() {
    // The client has told the user of a failure.
    this.fetch().catch(() => {});
  }

  /** For whoever taps the row before the grades are there. */
  load = () => attempt('加载中...', () => this.fetch());

  private async fetch() {
    this.show(await GradeApi.getGradeList());
  }

  @action private show(grades: GradeOption[]) {
    this.list = grades;
  }
}
