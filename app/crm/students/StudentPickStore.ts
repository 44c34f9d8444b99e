import { action, observable } from 'mobx';
import type { StudentRecord } from '../../services/students/StudentRecord';
import { ListStore } from '../../ui/paging';

/** A list from which one student is chosen. A new search clears the choice. */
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
