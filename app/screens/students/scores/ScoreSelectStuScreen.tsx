import { StudentPicker } from '../../../crm/students/StudentPicker';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { handBack } from '../../../navigation/sendAndClose';
import { notice } from '../../../services/notices/notice';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { CountLine } from '../../../ui/paging';
import { ScoreSelectStuStore } from './ScoreSelectStuStore';

/** Picks one of the students in the caller's class groups. */
export class ScoreSelectStuScreen extends BaseScreen<{ callBack?: (student: StudentRecord) => void }> {
  store = new ScoreSelectStuStore();

  confirm = () => {
    const { selected } = this.store;
    if (!selected) return notice.text('请先选择学员', 2);
    handBack(this.screen, () => this.params.callBack?.(selected));
  };

  render() {
    const { store } = this;
    return (
      <StudentPicker
        store={store}
        renderHead={() => (store.total ? <CountLine title="学员总数(人):" count={store.total} /> : null)}
        onConfirm={this.confirm}
      />
    );
  }
}
