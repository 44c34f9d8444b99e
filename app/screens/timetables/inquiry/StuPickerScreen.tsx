import { action } from 'mobx';
import { StudentPicker } from '../../../crm/students/StudentPicker';
import { StudentPickStore } from '../../../crm/students/StudentPickStore';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { handBack } from '../../../navigation/sendAndClose';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { CourseSearchApi } from '../../../services/timetables/CourseSearchApi';
import { CountLine, type RequestOf } from '../../../ui/paging';
import type { PagedList } from '../../../ui/paging/PagedListStore';

interface StuPickerParams {
  /** Id of a grade. */
  grade?: string;
  /** Gets nothing when nobody was chosen. */
  callBack?: (student?: StudentRecord) => void;
}

export class StuPickerStore extends StudentPickStore {
  protected readonly fetch = CourseSearchApi.getStudents;
  protected readonly toast = '加载中';

  constructor(private readonly grade?: string) {
    super();
  }

  protected request(): RequestOf<typeof CourseSearchApi.getStudents> {
    return { grade: this.grade, name: this.searchString };
  }

  /** Pulling the list down also ends the search. */
  @action.bound async onRefresh(list?: PagedList) {
    if (list) this.onCancel();
    await super.onRefresh(list);
  }
}

/** The student whose timetable is looked up. */
export class StuPickerScreen extends BaseScreen<StuPickerParams> {
  store = new StuPickerStore(this.params.grade);

  confirm = () => handBack(this.screen, () => this.params.callBack?.(this.store.selected));

  render() {
    return (
      <StudentPicker
        store={this.store}
        renderHead={() => <CountLine title="学员总数(人):" count={this.store.total} />}
        onConfirm={this.confirm}
      />
    );
  }
}
