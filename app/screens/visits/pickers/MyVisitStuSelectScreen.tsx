import { StudentPicker } from '../../../crm/students/StudentPicker';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { CountLine } from '../../../ui/paging';
import { type StudentPickerParams, StudentPickerStore } from './StudentPickerStore';

/** Chooses one of a parent's children. */
export class MyVisitStuSelectScreen extends BaseScreen<StudentPickerParams> {
  store = new StudentPickerStore(this.params);

  render() {
    const { store } = this;
    return (
      <StudentPicker
        store={store}
        placeholder="请输入学员名字"
        renderHead={() => <CountLine title="学员总数(人):" count={store.total} />}
        onConfirm={store.confirm}
      />
    );
  }
}
