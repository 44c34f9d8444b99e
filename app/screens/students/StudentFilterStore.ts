import { action, observable } from 'mobx';
import { InfoLibApi } from '../../services/parents/InfoLibApi';
import { type Grade, StudentLibraryApi } from '../../services/students/StudentLibraryApi';
import { FilterStore } from '../../ui/filter/FilterStore';
import { logTagFailure, TagChoice, type TagFilter } from '../../ui/filter/TagChoice';
import { LazyRequest } from '../../ui/loading/attempt';

interface StudentFilter extends Partial<TagFilter> {
  /** Ids of grades. */
  grades?: string[];
}

/** The filter of a list of students: beside its own fields it offers the institution's grades and tags, once `load` has run. */
export class StudentFilterStore<Filter extends StudentFilter> extends FilterStore<Filter> {
  override readonly choice: TagChoice;
  @observable.ref accessor gradeData: Grade[] = [];

  constructor(filter: Filter | undefined, onConfirm: (filter: Filter) => void, cleared = { grades: [] as string[] } as Filter) {
    super(filter, onConfirm, cleared);
    this.choice = new TagChoice(filter);
  }

  load = () =>
    LazyRequest(
      () =>
        Promise.all([
          StudentLibraryApi.getAvailibleGradeList().then(this.setGradeData),
          InfoLibApi.getStuTags(true).then(this.choice.setTagsData, logTagFailure),
        ]),
      '加载中...',
    );

  @action.bound private setGradeData(grades: Grade[]) {
    this.gradeData = grades;
  }

  override confirm() {
    this.change(this.choice.result as Partial<Filter>);
    return super.confirm();
  }
}
