import { action, observable } from 'mobx';
import type { StudentRecord } from '../../services/students/StudentRecord';
import { ListStore } from '../../ui/paging';

/** One student of a list is to be chosen. A new search ends the choice. */
export abstract class StudentPickStore extends ListStore<StudentRecord> {
  @observable.ref accessor selected: StudentRecord | undefined;

  createIterator() {
    this.select(undefined);
    super.createIterator();
  }

  @action.bound select(student?: StudentRecord) {
    this.selected = student;
  }
}
