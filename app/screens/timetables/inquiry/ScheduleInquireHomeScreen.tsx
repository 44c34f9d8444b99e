import { observer } from 'mobx-react';
import { FormPage, required, VkDate, VkSelect } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { calendarRange } from '../../../services/timetables/weeks';
import { ChipRadioField } from '../../../ui/rows/ChipRadioField';
import { StudentPickerField, TeacherPickerField } from './PersonField';
import { type InquireParams, ScheduleInquireHomeStore, ScheduleType } from './ScheduleInquireHomeStore';

const kinds = [
  { label: '校区课表', value: ScheduleType.school },
  { label: '教师课表', value: ScheduleType.teacher },
  { label: '学员课表', value: ScheduleType.student },
];

/** Looks up the lessons of a day, of a teacher or of a student. */
@observer
export class ScheduleInquireHomeScreen extends BaseScreen<InquireParams> {
  store = new ScheduleInquireHomeStore(this.params);
  range = calendarRange();

  renderFields() {
    const { store, range } = this;
    if (store.scheduleType === ScheduleType.school) return <VkDate id="date" label="查询日期" placeholder="请选择日期" {...range} />;
    if (store.scheduleType === ScheduleType.teacher) return <TeacherPickerField id="teacher" rules={required('请选择要查询的教师')} />;
    return (
      <>
        <VkSelect id="stuGrade" label="学员年级" placeholder="请选择" options={store.gradeList} onChange={store.onStuGradeChange} />
        <StudentPickerField id="student" grade={store.stuGrade?.[0]} rules={required('请选择要查询的学员')} last />
      </>
    );
  }

  render() {
    const { store } = this;
    return (
      <FormPage store={store} submitText="查课表">
        <ChipRadioField title="课表类型" data={kinds} value={store.scheduleType} onChange={store.onScheduleTypeChange} />
        {this.renderFields()}
      </FormPage>
    );
  }
}
