import { observer } from 'mobx-react';
import { studentRows } from '../../../crm/students/studentRows';
import { FormPage, Textarea } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { StuEditInfoStore } from './StuEditInfoStore';

/** It is opened with what the detail shows. */
@observer
export class StuEditInfoScreen extends BaseScreen<Pick<StudentRecord, 'id'> & Partial<StudentRecord>> {
  store = new StuEditInfoStore(this.params.id);

  render() {
    return (
      <FormPage store={this.store}>
        {studentRows({ grades: this.store.grades, schoolLength: 15, student: this.params })}
        <Textarea id="address" label="家庭住址" placeholder="请输入家庭住址" count={30} initialValue={this.params.address} last />
      </FormPage>
    );
  }
}
