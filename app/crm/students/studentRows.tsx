import { Input, required, VkSelect } from '../../forms';
import type { GradeOption } from '../../services/students/gradesAndRights';
import type { StudentRecord } from '../../services/students/StudentRecord';
import { RegExp } from '../../services/utils';
import type { RecordStore } from '../../ui/loading/RecordStore';
import { RadioGroupField } from '../../ui/rows/RadioGroupField';

const genders = [
  { label: '男', value: 1 },
  { label: '女', value: 0 },
];

const nameRules = [{ pattern: RegExp.username, message: '请输入正确的姓名' }, ...required('请输入学员姓名')];
const genderRules = required('请选择学员性别');
const gradeRules = required('请选择学员年级');
const schoolRules = required('请输入学员学校');

interface StudentRowsOptions {
  grades: RecordStore<GradeOption[]>;
  schoolLength: number;
  /** The values of an existing student. For a new student the form begins with "男". */
  student?: Partial<Pick<StudentRecord, 'name' | 'gender' | 'grade' | 'school'>>;
}

/** The form rows that every student has. */
export const studentRows = ({ grades, schoolLength, student = { gender: 1 } }: StudentRowsOptions) => {
  const { name, gender, grade, school } = student;
  const { data: options = [], load } = grades;
  const gradeId = options.find(({ label }) => label === grade)?.value;
  return (
    <>
      <Input id="name" label="姓名" placeholder="请输入学员姓名" required maxLength={10} initialValue={name} rules={nameRules} />
      <RadioGroupField id="gender" title="性别" required showError data={genders} initialValue={gender} rules={genderRules} />
      <VkSelect
        id="grade"
        label="年级"
        placeholder="请选择学员年级"
        required
        options={options}
        onNoOptions={load}
        initialValue={gradeId}
        rules={gradeRules}
      />
      <Input
        id="school"
        label="学校"
        placeholder="请输入学员学校"
        required
        maxLength={schoolLength}
        initialValue={school}
        rules={schoolRules}
      />
    </>
  );
};
