import { action, observable } from 'mobx';
import { ListStore } from '../../ui/paging';

/** One student of a list is to be chosen. A new search ends the choice. */
export abstract class StudentPickStore<Student extends { id: string }> extends ListStore<Student> {
  @observable.ref accessor selected: Student | undefined;

  createIterator() {
    this.select(undefined);
    super.createIterator();
  }

  @action.bound select(student?: Student) {
    this.selected = student;
  }
}
